import { lateIllustration } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { useRetryLimit } from './useRetryLimit';

export interface GeneralErrorProps {
  /** Called with the number of retries so far, those on other error screens included. */
  onRetry?: (attempts: number) => void;
  message?: string;
  loading?: boolean;
  /** Adds a "Voltar" button. Also called when the user has retried too often. */
  goBackTo?: () => void;
  /** Called just before `goBackTo`. */
  callBackWhenGoBack?: () => void;
}

/** The app's error screen with a retry button. */
export const GeneralError = ({
  onRetry,
  message = 'Houve um problema na inicialização do aplicativo. Verifique sua conexão com a internet e tente enviar novamente.',
  loading = false,
  goBackTo,
  callBackWhenGoBack,
}: GeneralErrorProps) => {
  const { isEnabled, retry } = useRetryLimit({ onRetry, goBackTo, callBackWhenGoBack });
  const goBack = () => {
    callBackWhenGoBack?.();
    goBackTo?.();
  };
  return (
    <MessageScreen
      svg={<Trouble />}
      title="Algo deu errado!"
      message={message}
      mainActionMessage={isEnabled ? 'Tentar Novamente' : 'Aguarde alguns minutos'}
      mainAction={retry}
      mainActionLoading={loading}
      mainActionDisabled={!isEnabled}
      secondaryActionMessage={goBackTo && 'Voltar'}
      secondaryAction={goBack}
    />
  );
};

const Trouble = lateIllustration(
  [360, 310],
  () => import('@/components/illustrations/MulherGeometrica'),
  'MulherGeometrica',
);
