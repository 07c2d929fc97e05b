/*
 * Asks the user to confirm a deletion in a bottom sheet and hands the answer to its caller. It
 * keeps no state: the caller decides through `show` whether the sheet is open, and has to act on
 * the three callbacks itself. Both answers are drawn by `TextButton`, which gives them the same
 * look and height.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { IconButton } from '@/components/IconButton';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface BottomSheetConfirmRemoveProps {
  /**
   * Counts as false if left out, so the sheet can be mounted before there is anything to confirm.
   */
  show?: boolean;
  onRemove: () => void;
  onCancel: () => void;
  /**
   * Given both to the sheet and to the X button, so the caller can't tell these two apart. The
   * cancel button calls `onCancel` instead.
   */
  onClose: () => void;
}

/** Asks the user to confirm that something is removed from the request. */
export const BottomSheetConfirmRemove = ({
  show = false,
  onRemove,
  onCancel,
  onClose,
}: BottomSheetConfirmRemoveProps) => (
  <BottomSheet show={show} onClose={onClose}>
    <View style={styles.content}>
      <View style={styles.head}>
        <TheText variant="h4" fullWidth={false} accessibilityRole="header">
          Quer mesmo excluir?
        </TheText>
        <IconButton
          accessibilityLabel="Fechar"
          testID="BottomSheetConfirmRemove-close"
          onPress={onClose}
        >
          <X size={14} color={theme.palette.primary.main} />
        </IconButton>
      </View>
      <View>
        <TextButton
          testID="BottomSheetConfirmRemove-remove"
          label="sim, excluir"
          accessibilityLabel="Sim, excluir."
          onPress={onRemove}
        />
        <TextButton
          testID="BottomSheetConfirmRemove-cancel"
          label="cancelar"
          accessibilityLabel="Cancelar"
          onPress={onCancel}
        />
      </View>
    </View>
  </BottomSheet>
);

interface TextButtonProps {
  label: string;
  /**
   * Spoken by a screen reader in place of `label`, so a change of one needs a change of the other.
   */
  accessibilityLabel: string;
  testID: string;
  onPress: () => void;
}

/**
 * Takes `label` out because it becomes the child; the other props go to the button as they are.
 */
const TextButton = ({ label, ...button }: TextButtonProps) => (
  <View style={styles.button}>
    <TheButton
      {...button}
      variant="text"
      color="primary"
      size="large"
      fullWidth
      contentStyle={styles.low}
    >
      {label}
    </TheButton>
  </View>
);

const styles = StyleSheet.create({
  content: { minHeight: 180, justifyContent: 'space-between', paddingHorizontal: 24 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { minHeight: 50, justifyContent: 'center' },
  // Makes the large buttons 50 high in place of 62.
  low: { marginVertical: -2 },
});
