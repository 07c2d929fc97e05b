/*
 * Asks a question in a bottom sheet with a button to send and one to cancel. It keeps no state:
 * the form decides when the sheet is visible, what the buttons do and when they are locked.
 */
import MailCheck from 'lucide-react-native/icons/mail-check';
import type { View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { useAccessibilityFocus } from '@/components/Header';
import { IconTile } from '@/components/icons';
import { ModalContent } from '@/components/ModalContent';
import { theme } from '@/theme';

interface SendDependentInviteBottomSheetProps {
  isVisible: boolean;
  onConfirm: () => void;
  onCancel: () => void;
  /** Undefined while the invitation is sent, so that the sheet stays until the answer. */
  onClose?: () => void;
  /**
   * Locks both buttons. The form sets it together with an undefined `onClose` while a request
   * runs, so a second press can't start or cancel anything.
   */
  isDisabled: boolean;
}

/** Asks the user to confirm before the invitation is sent. */
export const SendDependentInviteBottomSheet = ({
  isVisible,
  onConfirm,
  onCancel,
  onClose,
  isDisabled,
}: SendDependentInviteBottomSheetProps) => {
  // The two belong together: the ref marks the icon tile as the target, and the sheet gets the
  // function that moves the screen reader's focus there.
  const [icon, focus] = useAccessibilityFocus<View>();
  return (
    <BottomSheet focus={focus} show={isVisible} onClose={onClose} customBorderTopRadius={32}>
      <ModalContent
        customIcon={
          <IconTile
            ref={icon}
            size={80}
            color={neutral[50]}
            accessibilityLabel="Ícone de enviar convite"
          >
            <MailCheck size={48} color={primaryVorna.key} />
          </IconTile>
        }
        title="Deseja enviar o convite?"
        description="Certifique que todos os dados estão corretos antes de enviar."
        buttons={[
          { label: 'Enviar convite', disabled: isDisabled, onPress: onConfirm },
          { label: 'Cancelar', variant: 'terciary', disabled: isDisabled, onPress: onCancel },
        ]}
      />
    </BottomSheet>
  );
};

const { neutral, primaryVorna } = theme.v2.palette;
