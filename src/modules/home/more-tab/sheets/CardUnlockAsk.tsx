/*
 * Asks the user to confirm unlocking the card, the counterpart of CardLockAsk with an open lock in
 * the success colour. The confirm button only calls handleCardUnlockAsk and does not hide the
 * sheet, so the owner must do that. The cancel button uses the close function that QuestionSheet
 * hands in.
 */
import LockOpen from 'lucide-react-native/icons/lock-open';
import { theme } from '@/theme';
import { QuestionSheet, type SheetProps } from './QuestionSheet';

interface CardUnlockAskProps extends SheetProps {
  handleCardUnlockAsk: () => void;
}

export const CardUnlockAsk = ({ handleCardUnlockAsk, ...sheet }: CardUnlockAskProps) => (
  <QuestionSheet
    {...sheet}
    icon={<LockOpen size={44} color={theme.palette.success.dark} />}
    title="Tem certeza que deseja desbloquear o seu cartão?"
    texts={[
      'Ao desbloquear o seu cartão você poderá utilizá-lo para pagamento nas redes credenciadas.',
      'Você poderá bloqueá-lo a qualquer momento.',
    ]}
    buttons={(close) => [
      {
        label: 'SIM, QUERO DESBLOQUEAR',
        testID: 'profile-screen-confirm-block-card-button',
        accessibilityLabel: 'Sim, quero desbloquear',
        onPress: handleCardUnlockAsk,
      },
      { label: 'CANCELAR', onPress: close },
    ]}
  />
);
