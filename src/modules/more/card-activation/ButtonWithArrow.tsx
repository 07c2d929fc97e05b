/*
 * Lays out two lines of text and an arrow inside one pressable Surface. The texts serve both as
 * visible content and as accessibility labels, so the caller passes each of them once.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View } from 'react-native';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

/**
 * The Surface's label joins both texts with a full stop, for example "Cartão virtual. Ative seu
 * cartão virtual…", so that the whole button can be announced as one item.
 */
interface ButtonWithArrowProps {
  primaryText: string;
  secondaryText: string;
  handleOnPress: () => void;
}

/** A button with two lines of text and an arrow, which leads to the next step. */
export const ButtonWithArrow = ({
  primaryText,
  secondaryText,
  handleOnPress,
}: ButtonWithArrowProps) => (
  <Surface
    outlined
    style={styles.row}
    accessibilityLabel={`${primaryText}. ${secondaryText}`}
    onPress={handleOnPress}
  >
    <View style={styles.texts}>
      <VornaText kind="strong" accessibilityLabel={primaryText} accessibilityHint={primaryText}>
        {primaryText}
      </VornaText>
      <VornaText
        kind="secondary"
        tone="quiet"
        accessibilityLabel={secondaryText}
        accessibilityHint={secondaryText}
      >
        {secondaryText}
      </VornaText>
    </View>
    <ArrowRight size={16} color={palette.primaryVorna.key} />
  </Surface>
);

/**
 * The column's flex of 1 makes long text wrap within the row and keeps the arrow at the right
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    borderColor: palette.primaryVorna.key,
  },
  texts: { flex: 1, gap: space.xxs },
});
