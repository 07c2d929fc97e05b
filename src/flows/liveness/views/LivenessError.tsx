/*
 * Offers two ways out of a failed check: the header's back button calls onClose and the main
 * button calls onTryAgain.
 */
import { ErrorIcon } from '@/components/icons';
import { OutcomePage } from '@/components/OutcomePage';

interface LivenessErrorProps {
  /** Called when the person gives up. That signs them out. */
  onClose: () => void;
  onTryAgain: () => void;
}

/**
 * In useLivenessCheck both callbacks hide the check, so this page needs no state.
 */
export const LivenessError = ({ onClose, onTryAgain }: LivenessErrorProps) => (
  <OutcomePage
    header={{
      onPressBack: onClose,
      backButtonAccessibilityHint: 'Botão de voltar para tela inicial do app',
    }}
    icon={<ErrorIcon />}
    title="Falha na validação"
    text={'Não foi possível validar sua identidade. Por favor, tente novamente.\u00a0\u00a0'}
    textRole="alert"
    buttonLabel="Tentar Novamente"
    onPress={onTryAgain}
  />
);
