/*
 * Stacks a heading above its children with an even gap, and lets the heading be read aloud with
 * other words than the ones shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

interface CardSectionProps {
  title: string;
  /**
   * Falls back to `title` when it is left out.
   */
  spokenTitle?: string;
  children: ReactNode;
}

/** A group of cards with a title. */
export const CardSection = ({ title, spokenTitle = title, children }: CardSectionProps) => (
  <View style={styles.section}>
    <VornaText kind="section" accessibilityLabel={spokenTitle}>
      {title}
    </VornaText>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: theme.v2.space.md } });
