import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useFieldInSight } from '@/components/FormScroll';
import { type HeaderProps, ScreenHeader } from '@/components/Header';
import { PullToRefresh } from '@/components/PullToRefresh';
import { SafeArea, SafeAreaBottom, ScreenScroll, useKeyboardHeight } from '@/components/Screen';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

interface PageProps {
  /** The properties of the header bar. A page without them has to draw its own top area. */
  header?: HeaderProps;
  /** The header bar scrolls with the content. No scroll bar is shown then. */
  headerScrolls?: boolean;
  children?: ReactNode;
  /** Always visible below the scrolling content. Put at most one filled button here. */
  footer?: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
  /** Use "grey" behind cards. */
  background?: 'white' | 'grey';
  /** Another background colour, in place of `background`. */
  tint?: string;
  /** Set to false for content that scrolls by itself, such as a list or a map. */
  scrolls?: boolean;
  onRefresh?: () => void;
  isRefreshing?: boolean;
  onScrollBegin?: () => void;
  /** Set to false if the content must not bounce at its ends. */
  bounces?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  scrollRef?: Ref<ScrollView | null>;
}

/** A screen of the new interface, with a header, scrolling content and a footer. */
export const Page = ({
  header,
  headerScrolls = false,
  children,
  footer,
  footerStyle,
  background = 'white',
  tint,
  scrolls = true,
  onRefresh,
  isRefreshing = false,
  onScrollBegin,
  bounces = true,
  contentStyle,
  scrollRef,
}: PageProps) => {
  const [hasMore, watch] = useContentBeneath();
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  useFieldInSight(page, content);
  useImperativeHandle<ScrollView | null, ScrollView | null>(scrollRef, () => page.current);
  const paddingBottom = useKeyboardHeight();
  const bar = header && (
    <View style={styles.header}>
      <ScreenHeader {...header} />
    </View>
  );
  return (
    <View
      style={[
        styles.screen,
        background === 'grey' && styles.grey,
        tint && { backgroundColor: tint },
        { paddingBottom },
      ]}
    >
      <SafeArea>
        {!headerScrolls && bar}
        {scrolls ? (
          <ScreenScroll
            ref={page}
            isAboveBar={Boolean(footer)}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            bounces={bounces}
            overScrollMode={bounces ? 'auto' : 'never'}
            contentContainerStyle={styles.grow}
            refreshControl={
              onRefresh && (
                <PullToRefresh
                  refreshing={isRefreshing}
                  onRefresh={onRefresh}
                  color={palette.primaryVorna.key}
                />
              )
            }
            onScrollBeginDrag={onScrollBegin}
            {...watch}
          >
            {headerScrolls && bar}
            <View ref={content} style={[styles.content, contentStyle]}>
              {children}
            </View>
          </ScreenScroll>
        ) : (
          <View style={[styles.fill, contentStyle]}>{children}</View>
        )}
        {footer && (
          <SafeAreaBottom
            minBottom={space.lg}
            style={[styles.footer, (hasMore || !scrolls) && styles.hairline, footerStyle]}
          >
            {footer}
          </SafeAreaBottom>
        )}
      </SafeArea>
    </View>
  );
};

/** Whether a part of the content is hidden behind the footer. */
function useContentBeneath() {
  const [measured, setMeasured] = useState({ frame: 0, content: 0, offset: 0 });
  const change = (news: Partial<typeof measured>) => setMeasured((last) => ({ ...last, ...news }));
  const hasMore = measured.content - measured.offset - measured.frame > 1;
  const watch = {
    scrollEventThrottle: 100,
    onLayout: ({ nativeEvent: { layout } }: { nativeEvent: { layout: { height: number } } }) =>
      change({ frame: layout.height }),
    onContentSizeChange: (_: number, height: number) => change({ content: height }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      change({ offset: nativeEvent.contentOffset.y }),
  };
  return [hasMore, watch] as const;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral.white },
  grey: { backgroundColor: palette.neutral[50] },
  header: { backgroundColor: palette.neutral.white },
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  content: { flexGrow: 1, padding: space.lg },
  footer: {
    paddingTop: space.md,
    paddingHorizontal: space.lg,
    gap: space.xs,
    borderTopWidth: border.width.hairline,
    borderTopColor: 'transparent',
    backgroundColor: palette.neutral.white,
  },
  hairline: { borderTopColor: palette.neutral[200] },
});
