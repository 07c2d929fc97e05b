/*
 * Lists the known facts of a purchase as captions with values, so that they can be compared with
 * the paper receipt. It only formats and arranges: names are capitalised, the date is formatted,
 * and everything ends up in a Fact.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { formatDate } from '@/services/dates';
import { allFirstLettersUpperCase } from '@/services/text';

type Text = string | null | undefined;

/**
 * The fields are required but may be null or undefined, so a caller can't forget one, yet may pass
 * on a gap in its data.
 */
interface PreviewPurchaseInformationProps {
  companyName: Text;
  /**
   * A stored coupon number is a number, while typed ones are text. Both are shown as they are.
   */
  coupon: number | Text;
  /**
   * Shown as it comes in, without any formatting here.
   */
  cnpj: Text;
  purchaseDate: Text;
  city: Text;
  state: Text;
  neighborhood: Text;
}

/** The known data of a purchase, in the order of the receipt. */
export const PreviewPurchaseInformation = memo(function PreviewPurchaseInformation({
  companyName,
  coupon,
  cnpj,
  purchaseDate,
  city,
  state,
  neighborhood,
}: PreviewPurchaseInformationProps) {
  // City and state are short enough to share a row, in which each takes half the width.
  return (
    <View style={styles.facts}>
      <Fact
        name="companyName"
        label="Nome da farmacia"
        value={allFirstLettersUpperCase(companyName)}
        isHeading
      />
      <Fact name="coupon" label="Cupom" value={coupon} />
      <Fact name="cnpj" label="CNPJ" value={cnpj} />
      <Fact name="purchaseDate" label="Data da compra" value={formatDate(purchaseDate)} />
      <View style={styles.row}>
        <View style={styles.half}>
          <Fact name="city" label="Cidade" value={allFirstLettersUpperCase(city)} />
        </View>
        <View style={styles.half}>
          <Fact name="state" label="UF" value={state} />
        </View>
      </View>
      <Fact name="neighborhood" label="Bairro" value={allFirstLettersUpperCase(neighborhood)} />
    </View>
  );
});

interface FactProps {
  /**
   * Only used in the testID: "city" gives "PreviewPurchaseInformation-group-city-field". Renaming
   * one breaks tests that look for it.
   */
  name: string;
  label: string;
  value: number | Text;
  isHeading?: boolean;
}

/**
 * Being accessible as a whole, caption and value are read out together as one element. With a null
 * or undefined value, the caption remains above an empty text.
 */
const Fact = ({ name, label, value, isHeading }: FactProps) => (
  <View accessible testID={`PreviewPurchaseInformation-group-${name}-field`}>
    <TheText variant="body2">{label}</TheText>
    <TheText variant={isHeading ? 'h4' : 'body1'} color="textSecondary">
      {value}
    </TheText>
  </View>
);

const styles = StyleSheet.create({
  facts: { gap: 16 },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
});
