/*
 * Draws a bottom sheet with a heading, a cross and the text of PREFERRED_LIST. The parent owns the
 * visibility: `show` comes in as a prop, and `closings` turns the parent's `close` into the two
 * handlers used here. Palette, spacing and styles are module constants below the component, which
 * works because they are read only when it renders.
 */
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { closings, PREFERRED_LIST, type PreferredListSheetProps } from '../preferredList';

/** Explains the preferred list, in the new interface. */
export const PreferredListSheetVorna = ({ show, close }: PreferredListSheetProps) => {
  // The cross gets byCross and the sheet's own onClose gets fromOutside, so keep them apart when
  // changing either one.
  const { byCross, fromOutside } = closings(close);
  return (
    <BottomSheet
      show={show}
      onClose={fromOutside}
      disablePadding
      customBorderTopRadius={theme.v2.border.radius.xxl}
    >
      <View style={styles.content}>
        <View style={styles.heading}>
          <BadgePercent size={24} color={palette.supportSucess[500]} />
          <VornaText kind="title" style={styles.title}>
            Lista Tavelmira
          </VornaText>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Fechar"
            hitSlop={12}
            onPress={byCross}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <X size={24} color={palette.neutral[900]} />
          </Pressable>
        </View>
        <VornaText>{PREFERRED_LIST}</VornaText>
      </View>
    </BottomSheet>
  );
};

const { palette, space } = theme.v2;

/**
 * The title's flex of 1 takes the width left in the row and so pushes the cross to the right edge.
 */
const styles = StyleSheet.create({
  content: { gap: space.md, padding: space.lg, paddingTop: space.sm, paddingBottom: space.xl },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  title: { flex: 1 },
  pressed: { opacity: 0.72 },
});
