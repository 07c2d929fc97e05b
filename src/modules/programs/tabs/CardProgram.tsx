/*
 * Draws one pressable card with fixed texts. It gets no programme as a prop, so each card in the
 * list of TabPrograms looks the same, and the callback passed there is what ties a card to its id.
 * The press belongs to the outer Surface, not to the chevron.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { KellmarkIcon } from '@/components/icons';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { cardStyles } from './cardStyles';

/** The card of the only programme that the app shows. */
export const CardProgram = ({ onPress }: { onPress: () => void }) => (
  <Surface outlined onPress={onPress} style={cardStyles.card}>
    <View style={cardStyles.row}>
      <View style={styles.logo}>
        <KellmarkIcon />
      </View>
      <View style={cardStyles.texts}>
        <VornaText style={styles.title}>Orquelo</VornaText>
        <VornaText kind="caption" tone="quiet">
          kellmark
        </VornaText>
      </View>
      <ChevronRight size={16} color={palette.neutral[600]} />
    </View>
    <VornaText kind="secondary" tone="quiet">
      Confira a lista de produtos do benefício
    </VornaText>
  </Surface>
);

/**
 * The component above reads these constants when it renders, which happens after the whole module
 * has run, so they may be declared below it.
 */
const { palette, border, font } = theme.v2;

const styles = StyleSheet.create({
  logo: {
    padding: 4,
    borderRadius: border.radius.sm,
    borderWidth: border.width.hairline,
    borderColor: palette.neutral[200],
  },
  title: { fontFamily: font.family.ubuntu.bold },
});
