/*
 * Shows one worked example from top to bottom: the full price, the two deductions and what the
 * user pays. The same example object feeds DiscountSimulation and calculate, so the steps and the
 * final price agree.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { MessageBox } from '@/components/MessageBox';
import { SafeAreaBottom } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { DiscountSimulation } from './DiscountSimulation';
import { calculate } from './example';
import { LineMessage } from './LineMessage';

/**
 * The second percentage applies to what the first one leaves, so they don't add up to 80%. 30% of
 * 100 takes off 30 and leaves 70, 50% of 70 takes off 35, and the last line reads R$ 35,00. The
 * first line holds the price as fixed text, so a new price here must be written there too.
 */
const example = { price: 100, tavelmiraDiscount: 30, coParticipationDiscount: 50 };

/** Explains with an example how the user's price is calculated. */
export const AboutTavelmiraDiscount = () => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    style={styles.screen}
    contentContainerStyle={styles.content}
  >
    <TheText variant="h4" accessibilityRole="header">
      {'Entenda como funciona o cálculo \ndos descontos'}
    </TheText>
    <TheText variant="body2" color="textSecondary" style={styles.introduction}>
      Deixa o cálculo comigo! Segue um exemplo de como funciona o cálculo dos descontos e
      co-participação.
    </TheText>
    <LineMessage
      leftLabel="Preço máximo consumidor"
      leftLabelVariant="body1"
      rightLabel="R$ 100,00"
      rightLabelVariant="body1"
      textColor="textPrimary"
      borderColor="grey"
    />
    <DiscountSimulation {...example} />
    <LineMessage
      leftLabel="Preço máximo pago por você"
      leftLabelVariant="h5"
      rightLabel={`R$ ${calculate(example).paid.toFixed(2).replace('.', ',')}`}
      borderColor="grey"
    />
    <SafeAreaBottom>
      <View style={styles.notice}>
        <MessageBox
          type="warn"
          size="large"
          variant="body1"
          text="O preço aproximado varia de acordo com a farmácia. A Tavelmira não garante este preço."
        />
      </View>
    </SafeAreaBottom>
  </ScrollView>
);

/**
 * The content's padding belongs to the scrolled content, not to the screen, so the texts scroll up
 * to the edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.common.white },
  content: { padding: 16 },
  introduction: { marginVertical: 16 },
  notice: { marginTop: 48 },
});
