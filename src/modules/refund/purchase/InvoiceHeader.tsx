/*
 * Draws the coloured top of a purchase page: the title with its back button, then name, CNPJ,
 * city, state and district of the pharmacy. Names pass through a capitalising function and the
 * CNPJ through a formatter before BoxInformation shows them. BoxInformation writes in white, so it
 * depends on the dark ground set here.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/PageTitle';
import { cnpjFormat } from '@/services/brazil';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import { BoxInformation } from './BoxInformation';

/**
 * Admits null and undefined, so callers can pass optional fields of a record without checking them
 * first.
 */
type Text = string | null | undefined;

interface InvoiceHeaderProps {
  title?: string;
  /**
   * May be missing entirely: the default {} keeps the destructuring from failing, and location is
   * read with ?. for the same reason. An absent uf then appears as '---'.
   */
  store?: {
    readonly companyName?: Text;
    readonly cnpj?: Text;
    readonly location?: {
      readonly neighborhood?: Text;
      readonly city?: Text;
      readonly uf?: Text;
    };
  };
}

/** The pharmacy, above the other data of a purchase. */
export const InvoiceHeader = memo(function InvoiceHeader({
  title = '',
  store: { companyName, cnpj, location } = {},
}: InvoiceHeaderProps) {
  // Both boxes of a row have flex, so they share its width equally and the second column starts at
  // the same place in both rows.
  return (
    <View style={styles.header}>
      <PageTitle
        back
        safeArea
        label={title}
        labelColor="white"
        backColor="white"
        accessibilityLabel="Voltar"
      />
      <BoxInformation
        header
        label="Nome da farmácia"
        value={allFirstLettersUpperCase(companyName)}
      />
      <View testID="InvoiceHeader-cnpj" style={styles.row}>
        <BoxInformation flex label="CNPJ" value={cnpjFormat(cnpj)} />
        <BoxInformation flex label="Cidade" value={allFirstLettersUpperCase(location?.city)} />
      </View>
      <View style={styles.row}>
        <BoxInformation flex label="UF" value={location?.uf} />
        <BoxInformation
          flex
          label="Bairro"
          value={allFirstLettersUpperCase(location?.neighborhood)}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    gap: 16,
    paddingHorizontal: 24,
    paddingBottom: 24,
    backgroundColor: theme.palette.primary.main,
  },
  row: { flexDirection: 'row', gap: 8 },
});
