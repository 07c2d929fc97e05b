/*
 * Shows an establishment in a panel at the lower edge that slides up as it appears. The parent
 * owns the selection: it gives the item, hears of the panel's size through onLayout and is asked
 * to close by the details or the back button.
 */
import { useCallback } from 'react';
import { Animated, type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { useBackButton } from '@/components/Header';
import { useProgress } from '@/components/motion';
import { SafeAreaBottom } from '@/components/Screen';
import type { Establishment } from '@/records/establishment';
import { useNavigation } from '@/services/navigation';
import { useLatest } from '@/services/timing';
import { theme } from '@/theme';
import { LocationDetailsVorna } from '../details/LocationDetailsVorna';

const { palette, space } = theme.v2;

interface DetailsPanelProps {
  item: Establishment;
  cardNumber?: string | null;
  onClose: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** The details of a pin, below a map that can still be used: another pin takes its place. */
export const DetailsPanel = ({ item, cardNumber, onClose, onLayout }: DetailsPanelProps) => {
  const { move } = useProgress();
  const { isFocused } = useNavigation();
  // Lets the back handler reach the newest onClose without depending on it, so a parent that
  // passes a new function on each render doesn't change the handler.
  const latestClose = useLatest(onClose);
  // Focus is read when the key is pressed, not at render, because this screen stays mounted below
  // others.
  useBackButton(
    useCallback(() => {
      // The key belongs to the screen that lies above.
      if (!isFocused()) return false;
      latestClose.current();
      return true;
    }, [isFocused, latestClose]),
  );
  // Progress 0 puts the panel 60 points too low, 0.5 leaves 30, and 1 brings it to its place. A
  // transform doesn't alter the layout, so onLayout isn't called for each step.
  const translateY = move.interpolate({ inputRange: [0, 1], outputRange: [60, 0] });
  // The key remounts the scroll area for another pin, which then starts at the top and not where
  // the last one was scrolled to.
  return (
    <Animated.View onLayout={onLayout} style={[styles.panel, { transform: [{ translateY }] }]}>
      <SafeAreaBottom minBottom={0} style={styles.content}>
        <View style={styles.handle} />
        <ScrollView key={item.id} style={styles.scroll} bounces={false}>
          <LocationDetailsVorna item={item} cardNumber={cardNumber} onClose={onClose} />
        </ScrollView>
      </SafeAreaBottom>
    </Animated.View>
  );
};

/**
 * The panel grows with its content up to the parent's height. From there the shrinking content and
 * scroll area let the details scroll.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    maxHeight: '100%',
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: palette.neutral.white,
    boxShadow: '0 -2px 16px rgba(0, 0, 0, 0.12)',
  },
  content: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  handle: {
    alignSelf: 'center',
    width: 48,
    height: 4,
    marginTop: space.sm,
    marginBottom: space.md,
    borderRadius: 2,
    backgroundColor: palette.neutral[200],
  },
});
