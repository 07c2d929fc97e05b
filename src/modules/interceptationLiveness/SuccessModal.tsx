/*
 * Tells the person that the validation succeeded; it keeps no state, and its button just calls the
 * onGoHome it gets.
 */
import { SuccessIcon } from '@/components/icons';
import { OutcomePage } from '@/components/OutcomePage';

export const SuccessModal = ({ onGoHome }: { onGoHome: () => void }) => (
  <OutcomePage
    icon={<SuccessIcon />}
    title="Validação realizada com sucesso"
    text="Agora você pode voltar a usar o app normalmente. Aproveite todas as funcionalidades com segurança e praticidade!"
    buttonLabel="Ir para home"
    onPress={onGoHome}
  />
);
