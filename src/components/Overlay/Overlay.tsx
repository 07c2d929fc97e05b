import { type ReactNode, useLayoutEffect } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FocusTrap } from '@/components/FocusTrap';
import { useAccessibilityFocus, useBackKey } from '@/components/Header';
import { Layer } from '@/components/LayerHost';
import { useInsets } from '@/components/Screen';
import { theme } from '@/theme';

interface OverlayProps {
  open: boolean;
  /** Called for Android's back key. Without it the key does nothing. */
  onPressBack?: () => void;
  /** Its name for screen readers; by default its title. */
  label?: string;
  children: ReactNode;
}

/** Shows its children above the whole app until the caller closes it. */
export const Overlay = ({ open, ...cover }: OverlayProps) => (
  <Layer open={open}>{open && <Cover {...cover} />}</Layer>
);

/** Used in place of the library's modal, whose backdrop is a button without a name for VoiceOver. */
const Cover = ({ onPressBack, label, children }: Omit<OverlayProps, 'open'>) => {
  const { top, bottom } = useInsets();
  const [view, focus] = useAccessibilityFocus<View>();
  useBackKey(() => onPressBack?.());
  // VoiceOver says nothing about a new notice by itself. Runs before the effects of the content, which may
  // move the focus on.
  useLayoutEffect(() => {
    if (Platform.OS === 'ios') focus();
  }, [focus]);
  return (
    <View
      ref={view}
      testID="componentUIOverlay"
      accessibilityViewIsModal
      accessibilityLiveRegion="polite"
      onAccessibilityEscape={onPressBack}
      style={[styles.cover, { paddingTop: top, paddingBottom: bottom }]}
    >
      <FocusTrap label={label}>{children}</FocusTrap>
    </View>
  );
};

const styles = StyleSheet.create({
  cover: { flex: 1, justifyContent: 'center', backgroundColor: theme.colors.backdrop },
});
