/*
 * Draws one pressable row: logo, two texts and an arrow. It keeps no state, and Partners decides
 * what a press does and which rows have a line below.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { border, font, palette, space } = theme.v2;

type Props = {
  /**
   * Not part of the spoken label, which is built from title and description only.
   */
  logo: ReactNode;
  title: string;
  description: string;
  /**
   * The caller sets this to false for the last row, so that no line is drawn at the bottom of the
   * card.
   */
  hasDivider: boolean;
  onPress: () => void;
};

/** A partner with its logo, name and offer. */
export const PartnerRow = ({ logo, title, description, hasDivider, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${title}. ${description}`}
    onPress={onPress}
    style={({ pressed }) => [styles.row, hasDivider && styles.divider, pressed && styles.pressed]}
  >
    {logo}
    <View style={styles.texts}>
      <VornaText style={styles.title}>{title}</VornaText>
      <VornaText kind="caption" tone="quiet" style={styles.description}>
        {description}
      </VornaText>
    </View>
    <ChevronRight size={16} color={palette.neutral[600]} />
  </Pressable>
);

/**
 * The texts take the width left between logo and arrow, which pushes the arrow to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md, paddingVertical: space.md },
  divider: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[100] },
  texts: { flex: 1, gap: 2 },
  title: { fontFamily: font.family.bold, fontSize: 17, color: palette.neutral[950] },
  description: { maxWidth: '90%' },
  pressed: { opacity: 0.72 },
});
