/*
 * Asks in a bottom sheet whether the person really wants to leave the app. The parent holds the
 * visibility and does the logout; only the waiting state after a confirmation is kept here.
 */
import LogOut from 'lucide-react-native/icons/log-out';
import { useEffect, useState } from 'react';
import { BottomSheet } from '@/components/BottomSheet';
import { useAccessibilityFocus } from '@/components/Header';
import { ModalContent } from '@/components/ModalContent';
import { theme } from '@/theme';

type Props = {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  handleLogout: () => void;
};

export const SettingConfirmExit = ({ isVisible, setIsVisible, handleLogout }: Props) => {
  // While true, both buttons are disabled and the first reads "Saindo...". Its spoken label stays
  // "Confirmar".
  const [isLeaving, setIsLeaving] = useState(false);
  const [ref, focus] = useAccessibilityFocus();

  // Moves the accessibility focus to the content each time the sheet opens, as the component can
  // stay mounted while hidden.
  useEffect(() => {
    if (isVisible) focus();
  }, [isVisible, focus]);

  const confirm = () => {
    // Set before the logout starts, so that a second press can't call handleLogout again.
    setIsLeaving(true);
    handleLogout();
  };

  return (
    <BottomSheet show={isVisible} onClose={() => setIsVisible(false)} customBorderTopRadius={32}>
      <ModalContent
        focusRef={ref}
        customIcon={
          <LogOut size={64} strokeWidth={1.25} color={theme.v2.palette.primaryVorna.key} />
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
            onPress: () => setIsVisible(false),
          },
        ]}
      />
    </BottomSheet>
  );
};
