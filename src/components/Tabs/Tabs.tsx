/*
 * Draws a row of equally wide tabs and reports presses, but keeps no selection itself: the caller
 * passes `selected` and has to change it after `onSelect`, or the old tab stays marked.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border } = theme.v2;

interface TabsProps<Name extends string> {
  /**
   * `name` is also the React key, so it has to be unique within the list.
   */
  tabs: readonly { name: Name; label: string; accessibilityLabel?: string }[];
  selected: Name;
  /**
   * Also called when the tab that is already selected is pressed again.
   */
  onSelect: (name: Name) => void;
}

/** Tabs that switch between parts of the same screen. */
export const Tabs = <Name extends string>({ tabs, selected, onSelect }: TabsProps<Name>) => (
  <View accessibilityRole="tablist" style={styles.row}>
    {tabs.map(({ name, label, accessibilityLabel = label }) => {
      // A `selected` that matches no name leaves every tab unmarked.
      const isSelected = name === selected;
      return (
        <Pressable
          key={name}
          accessibilityRole="tab"
          accessibilityLabel={accessibilityLabel}
          aria-selected={isSelected}
          onPress={() => onSelect(name)}
          style={({ pressed }) => [
            styles.tab,
            isSelected && styles.selected,
            pressed && styles.pressed,
          ]}
        >
          <VornaText
            centred
            kind={isSelected ? 'strong' : 'body'}
            tone={isSelected ? 'link' : 'quiet'}
          >
            {label}
          </VornaText>
        </Pressable>
      );
    })}
  </View>
);

/**
 * Unselected tabs keep a transparent border of the same width, so a selection changes its colour
 * without moving the label.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderBottomWidth: border.width.hairline,
    borderBottomColor: palette.neutral[200],
  },
  tab: {
    flex: 1,
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderBottomWidth: border.width.thin,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: palette.primaryVorna.key },
  pressed: { opacity: 0.72 },
});
