/*
 * Shows the card's highlights as tiles, two in a row or one below the other. The choice depends on
 * the window's width in relation to the system's font scale, and is made again when either
 * changes. The texts are fixed.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Droplets from 'lucide-react-native/icons/droplets';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Monitor from 'lucide-react-native/icons/monitor';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { Section } from './Section';

const { palette, border, space } = theme.v2;

export const NeedToKnowSection = memo(function NeedToKnowSection() {
  // With a width of 360 and a font scale of 1 the quotient is 360, and the tiles stand in pairs.
  // With a scale of 1.3 it is about 277, below the limit of 300, and each tile gets a row of its
  // own.
  const { width, fontScale } = useWindowDimensions();
  // If there is little room for the letters, the tiles are not put side by side: words would break.
  const isNarrow = width / fontScale < 300;
  return (
    <Section title="O que mais você precisa saber:">
      <View style={styles.tiles}>
        {highlights.map(({ Icon, text }) => (
          <View key={text} style={[styles.tile, isNarrow && styles.alone]}>
            <Icon size={24} color={palette.primaryVorna.key} />
            <VornaText kind="secondary" tone="link">
              {text}
            </VornaText>
          </View>
        ))}
      </View>
    </Section>
  );
});

/**
 * The text also serves as the React key, so no two entries may share it.
 */
const highlights = [
  { Icon: CalendarDays, text: 'Assine e utilize imediatamente' },
  { Icon: Monitor, text: 'Consultas presenciais e online a partir de R$ 49,00' },
  { Icon: HeartPulse, text: 'Pacotes cirúrgicos - descontos e financiamentos' },
  { Icon: Droplets, text: 'Exames de sangue e imagem com até 60% de desconto' },
];

/**
 * Two tiles of 47% leave 6% of the row as the gap between them. `alone` comes after `tile` in the
 * style list and so overrides its width and minimum height.
 */
const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: space.md,
  },
  tile: {
    width: '47%',
    minHeight: 130,
    gap: space.xs,
    padding: space.sm,
    borderRadius: border.radius.md,
    backgroundColor: palette.neutral[50],
  },
  alone: { width: '100%', minHeight: 0 },
});
