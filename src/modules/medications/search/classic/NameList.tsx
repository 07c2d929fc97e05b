/*
 * Renders a title and a scrolling column of pressable names, with the same icon beside each name.
 * It serves both suggestions and recent searches, so the texts, the icon and the press handler
 * come from the caller, and `children` follow the last name.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { ScreenScroll } from '@/components/Screen';
import { TheText } from '@/components/TheText';

interface NameListProps {
  title: string;
  /**
   * Spoken in place of `title`, and equal to it when left out.
   */
  titleLabel?: string;
  /** Whether screen readers say the title when it appears. */
  isTitleSaid?: boolean;
  /**
   * Names are the React keys, so they must be unique. The title is passed on as `spoken` only when
   * this is empty and `isTitleSaid` is set: with three names nothing is passed, with none the
   * title is.
   */
  names: readonly string[];
  icon: ReactNode;
  onPress: (name: string) => void;
  children?: ReactNode;
}

/** A list of names in the old interface. A press on a name searches for it. */
export const NameList = ({
  title,
  titleLabel = title,
  isTitleSaid = false,
  names,
  icon,
  onPress,
  children,
}: NameListProps) => (
  <ScreenScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
    <LiveMessage
      spoken={isTitleSaid && names.length === 0 ? title : undefined}
      accessibilityRole={undefined}
      accessibilityLiveRegion={isTitleSaid ? 'polite' : 'none'}
    >
      <TheText variant="h4" accessibilityRole="header" accessibilityLabel={titleLabel}>
        {title}
      </TheText>
    </LiveMessage>
    {names.map((name) => (
      <Pressable
        key={name}
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={() => onPress(name)}
        style={({ pressed }) => [styles.line, pressed && styles.pressed]}
      >
        <View>{icon}</View>
        <TheText variant="body1" color="textSecondary" style={styles.name}>
          {name}
        </TheText>
      </Pressable>
    ))}
    {children}
  </ScreenScroll>
);

/**
 * `flexShrink` makes a long name wrap beside the icon instead of running out of the row.
 * `minHeight` keeps short rows at 48, and taller ones can grow.
 */
const styles = StyleSheet.create({
  content: { padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  name: { flexShrink: 1 },
  pressed: { opacity: 0.5 },
});
