/*
 * Puts a simplified drawing of a medicine with a filled heart between two texts. The drawing is
 * made of plain views and hidden from screen readers, so the text below it has to explain the
 * heart by itself.
 */
import Heart from 'lucide-react-native/icons/heart';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

/** Shown if there are no favourites. It explains how to add one. */
export const NoFavorites = () => (
  <View style={styles.column}>
    <VornaText kind="section" centred>
      Você ainda não adicionou nenhum medicamento como favorito
    </VornaText>
    <View aria-hidden style={styles.drawing}>
      <View style={styles.lines}>
        <View style={[styles.line, styles.name]} />
        <View style={[styles.line, styles.pack]} />
        <View style={styles.pill} />
      </View>
      <Heart size={28} color={palette.supportDanger[400]} fill={palette.supportDanger[400]} />
    </View>
    <VornaText tone="quiet" centred>
      Para adicionar, toque no coração que fica ao lado do medicamento.
    </VornaText>
  </View>
);

/**
 * Stands below the component, which reads palette only when it is drawn, but must stay above the
 * styles, which read all three names as soon as the module loads.
 */
const { palette, border, space } = theme.v2;

/**
 * The bars' widths are percentages of the column beside the heart, not of the whole drawing. They
 * therefore keep their proportions on narrow screens, where the drawing is less than its 328 at
 * most.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: space.lg, padding: space.lg, paddingTop: space.xxl },
  // The drawing looks like a medicine in the search's list whose heart is filled.
  drawing: {
    flexDirection: 'row',
    gap: space.md,
    width: '100%',
    maxWidth: 328,
    height: 144,
    alignItems: 'center',
    padding: space.lg,
    borderRadius: border.radius.md,
    backgroundColor: palette.neutral[50],
  },
  lines: { flex: 1, gap: space.sm },
  line: { height: 12, borderRadius: 6, backgroundColor: palette.neutral[200] },
  name: { width: '72%' },
  pack: { width: '92%', height: 8 },
  pill: {
    width: '52%',
    height: 20,
    borderRadius: 10,
    backgroundColor: palette.supportSucess[100],
  },
});
