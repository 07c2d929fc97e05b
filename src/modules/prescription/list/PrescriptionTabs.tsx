/*
 * Draws the tab bar for the navigator, one pressable per route. The navigator owns the selection:
 * a press asks it to navigate, and the new `state.index` then marks the tab here.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

/** The tabs of approved and refused prescriptions. */
export const PrescriptionTabs = ({ state, navigation }: MaterialTopTabBarProps) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {state.routes.map(({ key, name }, position) => {
      // With an index of 1, the second route is the selected one; its name serves as label,
      // accessibility label and target.
      const isSelected = position === state.index;
      return (
        <Pressable
          key={key}
          accessibilityRole="tab"
          accessibilityLabel={name}
          aria-selected={isSelected}
          hitSlop={{ left: 12, right: 12 }}
          onPress={() => navigation.navigate(name)}
          style={({ pressed }) => [
            styles.tab,
            isSelected && styles.selected,
            pressed && styles.pressed,
          ]}
        >
          <VornaText kind="action" style={isSelected ? styles.selectedLabel : styles.label}>
            {name}
          </VornaText>
        </Pressable>
      );
    })}
  </View>
);

const { palette, border, space } = theme.v2;

/**
 * Each tab has a bottom border, transparent unless selected, so selecting one only changes a
 * colour and the labels don't shift.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: space.lg, minHeight: 50, paddingHorizontal: space.lg },
  tab: {
    justifyContent: 'center',
    borderBottomWidth: border.width.thin,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: palette.terciaryBrand[800] },
  label: { color: palette.neutral[600] },
  selectedLabel: { color: palette.terciaryBrand[900] },
  pressed: { opacity: 0.72 },
});
