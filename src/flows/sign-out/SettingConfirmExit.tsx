import LogOut from 'lucide-react-native/icons/log-out';
import { BottomSheet } from '@/components/BottomSheet';
import { useAccessibilityFocus } from '@/components/Header';
import { ModalContent } from '@/components/ModalContent';
import { useExclusive } from '@/services/exclusive';
import { useStatus } from '@/services/status';
import { theme } from '@/theme';

type Props = {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  /** Gives false if the person couldn't be signed out. */
  handleLogout: () => Promise<boolean>;
};

export const SettingConfirmExit = ({ isVisible, setIsVisible, handleLogout }: Props) => {
  const { addError } = useStatus();
  const [ref, focus] = useAccessibilityFocus();
  const [confirm, isLeaving] = useExclusive(async () => {
    if (await handleLogout()) return;
    addError({ message: 'Não foi possível sair. Tente novamente.', isVorna: true });
  });

  const close = () => setIsVisible(false);

  return (
    <BottomSheet
      focus={focus}
      show={isVisible}
      onClose={isLeaving ? undefined : close}
      customBorderTopRadius={32}
    >
      <ModalContent
        focusRef={ref}
        customIcon={
          <LogOut size={80} strokeWidth={1.5} color={theme.v2.palette.primaryVorna.key} />
        }
        title="Sair do aplicativo"
        description="Você tem certeza que deseja sair?"
        buttons={[
          {
            label: isLeaving ? 'Saindo...' : 'Confirmar',
            accessibilityLabel: 'Confirmar',
            variant: 'primary',
            disabled: isLeaving,
            onPress: confirm,
          },
          {
            label: 'Cancelar',
            accessibilityLabel: 'Cancelar',
            variant: 'terciary',
            disabled: isLeaving,
            onPress: close,
          },
        ]}
      />
    </BottomSheet>
  );
};
