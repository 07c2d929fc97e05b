/*
 * Asks the user to confirm locking the card, as a QuestionSheet with a lock in the error colour.
 * Visibility passes straight through to that sheet. Confirming only calls handleCardLockAsk, so
 * the sheet stays open until its owner hides it; cancelling closes it through setIsVisible.
 */
import Lock from 'lucide-react-native/icons/lock';
import { theme } from '@/theme';
import { QuestionSheet, type SheetProps } from './QuestionSheet';

interface CardLockAskProps extends SheetProps {
  handleCardLockAsk: () => void;
}

export const CardLockAsk = ({ handleCardLockAsk, ...sheet }: CardLockAskProps) => (
  <QuestionSheet
    {...sheet}
    icon={<Lock size={44} color={theme.palette.error.main} />}
    title="Tem certeza que deseja bloquear o seu cartão?"
    texts={[
      'Ao bloquear o seu cartão você não poderá mais utilizá-lo para pagamento nas redes credenciadas.',
      'Você poderá desbloqueá-lo a qualquer momento.',
    ]}
    buttons={(close) => [
      {
        label: 'SIM, QUERO BLOQUEAR',
        testID: 'profile-screen-confirm-block-card-button',
        accessibilityLabel: 'Sim, quero bloquear',
        onPress: handleCardLockAsk,
      },
      { label: 'CANCELAR', onPress: close },
    ]}
  />
);
