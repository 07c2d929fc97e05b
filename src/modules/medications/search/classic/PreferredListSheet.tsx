/*
 * Shows the text about the preferred list in a bottom sheet, with a heading and a close button.
 * The parent controls visibility through `show`, and `closings` turns its single `close` into one
 * handler for each way of closing.
 */
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { IconButton } from '@/components/IconButton';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { closings, PREFERRED_LIST, type PreferredListSheetProps } from '../preferredList';

/** Explains the preferred list, in the old interface. */
export const PreferredListSheet = ({ show, close }: PreferredListSheetProps) => {
  // Keep the two apart: `byCross` belongs to the button and `fromOutside` to the sheet's own
  // `onClose`. Swapping them would mix up the two ways of closing.
  const { byCross, fromOutside } = closings(close);
  return (
    <BottomSheet show={show} onClose={fromOutside} disablePadding>
      <View style={styles.content}>
        <View style={styles.heading}>
          <BadgePercent size={24} color={theme.palette.primary.main} />
          <View style={styles.title}>
            <TheText variant="h4">Lista Tavelmira</TheText>
          </View>
          <IconButton accessibilityLabel="Fechar" onPress={byCross}>
            <X size={24} color={theme.palette.primary.main} />
          </IconButton>
        </View>
        <TheText variant="body1">{PREFERRED_LIST}</TheText>
      </View>
    </BottomSheet>
  );
};

/**
 * The sheet's own padding is switched off, so `content` has to supply it. The title's `flex: 1`
 * pushes the close button to the right edge.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingBottom: 32 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
