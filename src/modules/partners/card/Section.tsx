/*
 * Gives the sections of the card page a shared frame: a styled title and then the children, with
 * the same gap between them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { space, font, palette } = theme.v2;

interface SectionProps {
  title: string;
  children: ReactNode;
}

/** A part of the card's page, below a title. */
export const Section = ({ title, children }: SectionProps) => (
  <View style={styles.section}>
    <VornaText kind="section" style={styles.title}>
      {title}
    </VornaText>
    {children}
  </View>
);

/**
 * PlansSection undoes this horizontal padding for its full-width rows. In the title, lineHeight
 * comes after the spread, so 28 wins over a line height from the typography.
 */
const styles = StyleSheet.create({
  section: { gap: space.md, paddingHorizontal: space.lg, paddingVertical: space.md },
  title: {
    ...font.typography.ubuntu.headingSm,
    lineHeight: 28,
    color: palette.primaryVorna[900],
  },
});
