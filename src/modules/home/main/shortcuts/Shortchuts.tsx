/*
 * Shows the shortcuts of the home in a strip that scrolls sideways. While the whole strip loads it
 * draws three placeholders. After that it walks through the rows from useShortcuts, where each row
 * ends up as a placeholder, as nothing or as a button. A press hands the row's target to the
 * parent, which does the navigation.
 */
import { memo } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import type { FamilyCard } from '@/records/card';
import type { Beneficiary } from '@/services/beneficiary';
import { theme } from '@/theme';
import { Shortcut } from './Shortcut';
import { type ShortcutTarget, useShortcuts } from './useShortcuts';

interface ShortchutsProps {
  family?: readonly FamilyCard[];
  beneficiary?: Beneficiary;
  isLoading?: boolean;
  /** True until it is known whether the person can ask for refunds. */
  isRefundLoading?: boolean;
  /**
   * Gets the target unchanged. Nothing in this component navigates.
   */
  handleOnPress: (target: ShortcutTarget) => void;
}

/**
 * Shared defaults keep the same identity in every render. A literal in the parameter list would be
 * a new object each time.
 */
const NO_FAMILY: readonly FamilyCard[] = [];
const NOBODY: Beneficiary = {};

/** The shortcuts to other features, side by side. */
export const Shortchuts = memo(function Shortchuts({
  family = NO_FAMILY,
  beneficiary = NOBODY,
  isLoading = false,
  isRefundLoading = false,
  handleOnPress,
}: ShortchutsProps) {
  // Called even while `isLoading` is true, because a hook must run in every render.
  const rows = useShortcuts({ family, beneficiary, isRefundLoading });
  return (
    <ScrollView
      horizontal
      pagingEnabled
      snapToInterval={64}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {isLoading
        ? ['first', 'second', 'third'].map((place) => <Shortcut key={place} isLoading />)
        : rows.map(({ title, Icon, iconSize = 40, target, isShown, isLoading, ...spoken }) => {
            // This `isLoading` belongs to the row and hides the prop of the same name. It is
            // tested before `isShown`, so a row that is still unknown keeps its place with a
            // placeholder even if `isShown` is false at the moment.
            if (isLoading) return <Shortcut key={title} isLoading />;
            if (!isShown) return null;
            // What remains in `spoken` is the accessibility label and hint, if the row has them.
            return (
              <Pressable
                key={title}
                accessibilityRole="button"
                {...spoken}
                onPress={() => handleOnPress(target)}
                style={({ pressed }) => [styles.shortcut, pressed && styles.pressed]}
              >
                <View style={styles.circle}>
                  <Icon size={iconSize} color={theme.palette.primary.main} />
                </View>
                <TheText variant="body2" color="darkgrey">
                  {title}
                </TheText>
              </Pressable>
            );
          })}
    </ScrollView>
  );
});

/**
 * The radius of 39 is more than half of the 64 wide box, so the box becomes a full circle.
 */
const styles = StyleSheet.create({
  strip: { padding: 8 },
  shortcut: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 8 },
  pressed: { opacity: 0.72 },
  circle: {
    width: 64,
    height: 64,
    marginBottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 39,
    backgroundColor: theme.palette.common.white,
    boxShadow: '0 0 4px rgba(0, 0, 0, 0.1)',
  },
});
