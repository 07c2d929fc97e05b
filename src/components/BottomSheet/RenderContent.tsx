import { type ReactNode, type RefObject, useLayoutEffect } from 'react';
import { Animated, type FlexAlignType, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { FocusTrap } from '@/components/FocusTrap';
import { useAccessibilityFocus } from '@/components/Header';
import { useProgress } from '@/components/motion';
import { useInsets, useKeyboardHeight, usePinned } from '@/components/Screen';
import { theme } from '@/theme';
import { BottomSheetHeader } from './BottomSheetHeader';

const { v2 } = theme;

export interface RenderContentProps {
  show?: boolean;
  /** Called when the user wants to close the sheet. */
  onClose?: () => void;
  children?: ReactNode;
  showCloseHeader?: boolean;
  /** Shown in place of the cross that closes the sheet. */
  header?: ReactNode;
  /** Moves the sheet above the keyboard on systems that don't do it themselves. */
  customBehavior?: boolean;
  /** Radius of the top corners. */
  customBorderTopRadius?: number;
  /** Rounds the bottom corners as well. */
  bottomRadius?: boolean;
  disablePadding?: boolean;
  /** Moves the screen reader's focus when the sheet opens. Without it, VoiceOver begins with the content. */
  focus?: () => void;
  testID?: string;
  bgColor?: string;
  align?: FlexAlignType;
}

/** How far and how long a sheet rises, in points and milliseconds. */
const RISE = 60;
const RISE_TIME = 280;

/** The body of the sheet, drawn while it is shown. */
export const RenderContent = ({
  show = false,
  ...body
}: RenderContentProps & { atEdge: boolean }) => (show ? <Body {...body} /> : null);

const Body = ({
  onClose,
  children,
  showCloseHeader,
  header,
  customBehavior = false,
  customBorderTopRadius = 0,
  bottomRadius = false,
  disablePadding = false,
  focus,
  testID,
  bgColor,
  align,
  atEdge,
}: Omit<RenderContentProps, 'show'> & { atEdge: boolean }) => {
  const { bottom } = useInsets();
  const keyboard = useKeyboardHeight();
  const marginBottom = customBehavior || Platform.OS === 'android' ? keyboard : 0;
  const tellHeight = usePinned({ isSheet: true });
  const { move } = useProgress({ duration: RISE_TIME });
  const [content, focusContent] = useAccessibilityFocus<View>();
  // In browsers, the `FocusTrap` moves the focus.
  const moveFocus = Platform.select({ ios: focus ?? focusContent, android: focus });
  // Runs before the effects of the content, which may move the focus on.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the sheet opens
  useLayoutEffect(() => moveFocus?.(), []);

  return (
    <Animated.View
      testID={testID}
      onLayout={tellHeight}
      style={[
        styles.body,
        {
          backgroundColor: bgColor ?? v2.palette.neutral.white,
          borderTopLeftRadius: customBorderTopRadius,
          borderTopRightRadius: customBorderTopRadius,
          borderBottomLeftRadius: bottomRadius ? customBorderTopRadius : 0,
          borderBottomRightRadius: bottomRadius ? customBorderTopRadius : 0,
          marginBottom,
          paddingTop: disablePadding ? 0 : 40,
          paddingBottom: (disablePadding ? 0 : 50) + (atEdge ? bottom : 0),
          transform: [
            { translateY: move.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] }) },
          ],
        },
      ]}
    >
      <FocusTrap onEscape={onClose} style={styles.content}>
        <View
          style={styles.handle}
          accessibilityElementsHidden
          importantForAccessibility="no-hide-descendants"
        />
        <BottomSheetHeader onClose={onClose} header={header} showCloseHeader={showCloseHeader} />
        <ScrollView
          innerViewRef={content as RefObject<View>}
          style={styles.scroll}
          contentContainerStyle={{ alignItems: align }}
          bounces={false}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
      </FocusTrap>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  body: { width: '100%', flexShrink: 1 },
  content: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  handle: {
    width: 48,
    height: 4,
    borderRadius: 2,
    backgroundColor: '#CFCFCF',
    alignSelf: 'center',
    marginTop: 8,
    marginBottom: 12,
  },
});
