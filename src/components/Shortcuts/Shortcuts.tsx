/*
 * Lays out shortcut buttons in a horizontal scroller, or their skeleton while `isLoading` is true.
 * An entry is drawn only if its `isActive` is exactly true, so one that leaves the flag out is
 * dropped. The flag is taken off before the other props go to `ShortcutItem`.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ShortcutItem, type ShortcutItemProps } from './ShortcutItem';
import { ShortcutsSkeleton } from './ShortcutsSkeleton';

interface Shortcut extends ShortcutItemProps {
  /** Only active shortcuts are shown. */
  isActive?: boolean;
}

interface ShortcutsProps {
  data?: Shortcut[];
  isLoading?: boolean;
}

/** A row of shortcuts that scrolls horizontally. */
export const Shortcuts = memo(function Shortcuts({ data = [], isLoading = false }: ShortcutsProps) {
  // Labels serve as keys, so two active entries must not share one. An entry without a label uses
  // its position after the filter.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      {isLoading ? (
        <ShortcutsSkeleton />
      ) : (
        data
          .filter(({ isActive }) => isActive === true)
          .map(({ isActive, ...item }, index) => (
            <ShortcutItem key={item.label || index} {...item} />
          ))
      )}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'flex-start',
    paddingHorizontal: 24,
    gap: 16,
  },
});
