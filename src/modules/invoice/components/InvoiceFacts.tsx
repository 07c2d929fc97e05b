/*
 * Shows the known facts of a purchase as small blocks that flow into rows, with the pharmacy's
 * name on a line of its own. Each value is formatted first and then given to Fact, which draws
 * nothing for an empty one, so a missing fact leaves no hole in the row.
 */
import { StyleSheet, View } from 'react-native';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import type { InvoicedPurchase } from '@/routes/invoice';
import { cnpjFormat } from '@/services/brazil';
import { readDate } from '@/services/dates';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';

interface InvoiceFactsProps extends Pick<InvoicedPurchase, 'saleData' | 'storeData'> {
  /** CNPJ, digits; empty while it isn't known. */
  issuer: string;
}

/** What to compare with the paper. */
export const InvoiceFacts = ({ issuer, saleData, storeData }: InvoiceFactsProps) => (
  <Surface style={styles.facts}>
    <Fact name="Nome da farmácia" value={storeData?.nameEstablishment} isWide />
    <Fact name="CNPJ" value={cnpjFormat(issuer)} />
    <Fact name="Data da compra" value={readDate(saleData?.purchaseDate)?.format('DD/MM/YYYY')} />
    <Fact name="Cidade" value={allFirstLettersUpperCase(storeData?.addressCity)} />
    <Fact name="Bairro" value={allFirstLettersUpperCase(storeData?.addressNeighborhood)} />
  </Surface>
);

interface FactProps {
  name: string;
  value?: string | null;
  /** Has a line of its own. */
  isWide?: boolean;
}

/**
 * An empty string counts as unknown, just like null and undefined. The accessible view joins name
 * and value, so that a screen reader reads them as one item.
 */
const Fact = ({ name, value, isWide }: FactProps) =>
  value ? (
    <View accessible style={[styles.fact, isWide && styles.wide]}>
      <VornaText kind="secondary" tone="quiet">
        {name}
      </VornaText>
      <VornaText>{value}</VornaText>
    </View>
  ) : null;

const { palette, space } = theme.v2;

/**
 * Two facts share a line once there is room for 130 twice plus the gap, and they grow to fill it.
 * The style wide must come after fact in the array, because it replaces that basis.
 */
const styles = StyleSheet.create({
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.sm,
    backgroundColor: palette.neutral[50],
  },
  fact: { flexGrow: 1, flexBasis: 130 },
  wide: { flexBasis: '100%' },
});
