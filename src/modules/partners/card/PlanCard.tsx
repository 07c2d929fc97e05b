/*
 * Lays out one plan from top to bottom: title, old price, instalment, discount, benefits and the
 * button that opens the plan's link. Everything about the price arrives as finished text and is
 * shown as it is, so nothing is calculated or formatted here. The flag isBestBenefit decides two
 * things at once: the tinted background and the tag beside the title.
 */
import Medal from 'lucide-react-native/icons/medal';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { openBrowser } from '../openBrowser';
import type { PartnerPlan } from './plans';

/**
 * These values are read once, when the module loads, and are used by both the component and the
 * styles below.
 */
const { palette, border, font, space } = theme.v2;

/** A plan's price and benefits, with a button to sign up for it. */
export const PlanCard = ({ plan }: { plan: PartnerPlan }) => (
  <View style={[styles.card, plan.isBestBenefit && styles.best]}>
    <View style={styles.heading}>
      <VornaText style={styles.title}>{plan.title}</VornaText>
      {plan.isBestBenefit && (
        <View style={styles.tag}>
          <Medal size={16} color={palette.primaryVorna.key} />
          <VornaText kind="caption" tone="link">
            Melhor custo benefício
          </VornaText>
        </View>
      )}
    </View>
    <VornaText kind="caption" tone="hint" style={styles.old}>
      {plan.oldValue}
    </VornaText>
    <VornaText kind="secondary">
      {`${plan.planInstallmentQuantity} `}
      <VornaText kind="balance">{plan.planInstallmentPrice}</VornaText>
      {plan.planInstallmentMonth}
    </VornaText>
    <VornaText kind="caption" tone="link">
      {plan.planDiscount}
    </VornaText>
    <View style={styles.separator} />
    <View style={styles.benefits}>
      {plan.description.map(({ id, label, value }) => (
        <View key={id} accessible style={styles.benefit}>
          <VornaText kind="caption" tone="hint" style={styles.half}>
            {label}
          </VornaText>
          <VornaText kind="caption" style={[styles.half, styles.value]}>
            {value}
          </VornaText>
        </View>
      ))}
    </View>
    <View style={styles.separator} />
    <Button label="Quero assinar" fullWidth onPress={() => openBrowser(plan.link)} />
  </View>
);

/**
 * `best` holds only the background, as it is laid over `card` and has to leave the padding and the
 * corners alone. The heading may wrap, so the tag moves below a long title instead of squeezing
 * it. Label and value take 49% each, which leaves 2% between them, and a long text breaks within
 * its own half.
 */
const styles = StyleSheet.create({
  card: {
    padding: space.lg,
    borderRadius: border.radius.md,
    backgroundColor: palette.neutral[50],
  },
  best: { backgroundColor: palette.primaryVorna[50] },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.xs,
    marginBottom: space.xs,
  },
  title: {
    fontFamily: font.family.medium,
    fontSize: font.size.title4,
    color: palette.neutral[950],
  },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xxs,
    paddingVertical: space.xxs,
    paddingHorizontal: space.xs,
    borderRadius: border.radius.max,
    backgroundColor: palette.primaryVorna[100],
  },
  old: { textDecorationLine: 'line-through' },
  separator: {
    height: border.width.hairline,
    marginVertical: space.md,
    backgroundColor: palette.neutral[300],
  },
  benefits: { gap: space.sm },
  benefit: { flexDirection: 'row', justifyContent: 'space-between' },
  half: { width: '49%' },
  value: { fontFamily: font.family.bold, textAlign: 'right' },
});
