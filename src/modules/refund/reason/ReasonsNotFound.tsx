/*
 * Shows a message with two buttons that both go back. The screen loads nothing itself, so a new
 * try is left to the screen it returns to.
 */
import { MulherGeometrica } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { useNavigation } from '@/services/navigation';

/** Says that the reasons could not be loaded. */
export const ReasonsNotFound = () => {
  const { goBack } = useNavigation();
  return (
    <MessageScreen
      svg={<MulherGeometrica width="100%" />}
      title="Não conseguimos carregar a lista"
      message="Algo deu errado ao carregar a lista de motivos para reembolso. Verifique sua conexão com a internet e tente novamente."
      mainActionMessage="Tentar novamente"
      mainAction={goBack}
      mainActionTestID="ReasonsNotFound-retryButton"
      secondaryActionMessage="VOLTAR"
      secondaryAction={goBack}
      secondaryActionTestID="ReasonsNotFound-backButton"
    />
  );
};
