/*
 * Asks for confirmation before an account deletion and sends the request through
 * `useDeletionRequest`. The parent owns the visibility: the hook's callback, the cancel button and
 * the sheet's own closing report to it through `setIsVisible(false)`. The account itself is not
 * deleted here.
 */
import UserRoundX from 'lucide-react-native/icons/user-round-x';
import { BottomSheet } from '@/components/BottomSheet';
import { ModalContent } from '@/components/ModalContent';
import { useDeletionRequest } from '@/services/profile';
import { theme } from '@/theme';

type Props = { isVisible: boolean; setIsVisible: (isVisible: boolean) => void };

/** Lets the user ask the company to delete the account. Its employees handle each request. */
export const SettingDeleteData = ({ isVisible, setIsVisible }: Props) => {
  const [request, isSending] = useDeletionRequest(() => setIsVisible(false));

  // While the request is under way the button is disabled, so a second press cannot send it twice.
  // Its accessibility label stays the same although the visible text changes.
  return (
    <BottomSheet show={isVisible} onClose={() => setIsVisible(false)} customBorderTopRadius={32}>
      <ModalContent
        customIcon={
          <UserRoundX size={80} strokeWidth={1.5} color={theme.v2.palette.primaryVorna.key} />
        }
        title="Excluir conta"
        description={QUESTION}
        buttons={[
          {
            label: isSending ? 'Enviando...' : 'Quero excluir minha conta',
            accessibilityLabel: 'Quero excluir minha conta',
            variant: 'danger',
            disabled: isSending,
            onPress: request,
          },
          { label: 'Cancelar', variant: 'terciary', onPress: () => setIsVisible(false) },
        ]}
      />
    </BottomSheet>
  );
};

const QUESTION =
  'Você deseja excluir sua conta? \n\n Ao excluir sua conta você perderá o acesso ao aplicativo mas seus registros no programa continuará vigente.';
