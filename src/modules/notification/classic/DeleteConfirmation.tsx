/*
 * Shows a small dialog with a close icon and the answers "SIM" and "CANCELAR". It keeps no state
 * of its own: the caller opens and closes it through one flag and learns of presses through two
 * callbacks. The icon and "CANCELAR" share a callback, so the caller can't tell them apart.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { TheModal } from '@/components/TheModal';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface DeleteConfirmationProps {
  open: boolean;
  onClose: () => void;
  /**
   * Called by "SIM" alone. This component doesn't call onClose afterwards, so the handler has to
   * set open to false as well.
   */
  onConfirm: () => void;
}

/** Asks before the selected notifications are deleted. */
export const DeleteConfirmation = ({ open, onClose, onConfirm }: DeleteConfirmationProps) => {
  // The height limit grows with the text size of the system but stays at 140 for smaller texts: a
  // fontScale of 1.5 gives 210, one of 0.85 still gives 140. A window 390 wide limits the width to
  // 350.
  const { width, fontScale } = useWindowDimensions();
  return (
    <TheModal
      open={open}
      onClose={onClose}
      customButton
      mobileFullScreen={false}
      bgcolor="white"
      maxHeight={140 * Math.max(fontScale, 1)}
      maxWidth={width - 40}
    >
      <View style={styles.line}>
        <TheText variant="h4" fullWidth={false}>
          Confirmação
        </TheText>
        <IconButton accessibilityLabel="Fechar" onPress={onClose}>
          <X size={24} color={theme.palette.primary.main} />
        </IconButton>
      </View>
      <TheText variant="body2" color="textSecondary">
        Tem certeza que deseja excluir essa(s) notificações ?
      </TheText>
      <View style={styles.answers}>
        <TheText
          accessibilityRole="button"
          variant="body2"
          color="primary"
          weight="bold"
          onPress={onConfirm}
          style={styles.answer}
        >
          SIM
        </TheText>
        <TheText
          accessibilityRole="button"
          variant="body2"
          color="textSecondary"
          weight="bold"
          onPress={onClose}
          style={styles.answer}
        >
          CANCELAR
        </TheText>
      </View>
    </TheModal>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  answers: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
  answer: { paddingTop: 12, paddingBottom: 8 },
});
