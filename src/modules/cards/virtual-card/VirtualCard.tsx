/*
 * Draws a card face from fixed labels and dots. It takes no props, so no card data can reach it,
 * and the whole face is hidden from screen readers, which would otherwise read out the dots.
 */
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';

/** The front of the card without its number. */
export const VirtualCard = () => (
  <View
    testID="virtualCardBlocked"
    style={styles.face}
    accessibilityElementsHidden
    importantForAccessibility="no-hide-descendants"
    aria-hidden
  >
    <Field label="Número" dots=".... .... .... ...." />
    <View style={styles.row}>
      <Field label="CVV" dots="..." />
      <Field label="Validade" dots="..." />
    </View>
  </View>
);

/**
 * The multiplier of 1 stops the text from growing with the system's font size, since the face has
 * a fixed height of 130.
 */
const Field = ({ label, dots }: { label: string; dots: string }) => (
  <View style={styles.field}>
    <TheText variant="body2" color="white" maxFontSizeMultiplier={1}>
      {label}
    </TheText>
    <TheText color="white" weight="bold" maxFontSizeMultiplier={1}>
      {dots}
    </TheText>
  </View>
);

const styles = StyleSheet.create({
  face: {
    height: 130,
    padding: 16,
    justifyContent: 'space-between',
    borderRadius: 12,
    backgroundColor: '#005658',
  },
  row: { flexDirection: 'row' },
  field: { flex: 1 },
});
