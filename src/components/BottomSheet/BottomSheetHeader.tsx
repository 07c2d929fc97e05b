/*
 * Decides what stands at the top of a sheet: the caller's header first, then the cross, or else
 * nothing.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '@/components/Box';
import { theme } from '@/theme';

const { palette } = theme;

interface BottomSheetHeaderProps {
  onClose?: () => void;
  header?: ReactNode;
  /**
   * Has no effect when header is given, so a header that should offer closing brings its own
   * control.
   */
  showCloseHeader?: boolean;
}

/** Shows the caller's header, or a cross that closes the sheet. */
export const BottomSheetHeader = ({ onClose, header, showCloseHeader }: BottomSheetHeaderProps) => {
  if (header) return header;
  if (!showCloseHeader) return null;
  // The cross of 20 points has a touch area of 20 + 2 × 14 = 48.
  return (
    <Box direction="row" justifyContent="flex-end" px={4}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Fechar"
        hitSlop={14}
        onPress={onClose}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <X size={20} color={palette.primary.main} />
      </Pressable>
    </Box>
  );
};

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
