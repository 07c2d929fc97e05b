/*
 * Draws a back button beside a search field and filters the products by name on the device,
 * without a request. The typed text stays in the input, and the parent gets just the resulting
 * list through onFilter. The styles are declared below the component, which reads them when it
 * renders.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import Search from 'lucide-react-native/icons/search';
import { Pressable, StyleSheet, View } from 'react-native';
import { DebounceSearchInput } from '@/components/DebounceSearchInputVorna';
import { theme } from '@/theme';
import type { EligibleProduct } from '../documents';

interface SearchProductsProps {
  data: readonly EligibleProduct[];
  /** Called with the products whose names contain the typed text. */
  onFilter: (products: readonly EligibleProduct[]) => void;
  arrowOnPress: () => void;
}

export const SearchProducts = ({ data, onFilter, arrowOnPress }: SearchProductsProps) => {
  // Serves both onChange and onEnter, so Enter applies the same filter to the text it is given.
  // Case is ignored: "dip" finds "Dipirona". Spaces count, as the text isn't trimmed.
  const search = (text: string) => {
    const wanted = text.toLowerCase();
    const isFound = ({ product }: EligibleProduct) =>
      product?.name?.toLowerCase().includes(wanted) ?? false;
    // An empty text returns the data itself, with products that have no name. The filter would
    // drop those, because isFound is false without a name.
    onFilter(text ? data.filter(isFound) : data);
  };

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Clique para voltar para a aba programas"
        onPress={arrowOnPress}
        style={({ pressed }) => [styles.back, pressed && styles.pressed]}
      >
        <ArrowLeft size={24} color={palette.neutral[900]} />
      </Pressable>
      <View style={styles.search}>
        <DebounceSearchInput
          name="Search"
          label=""
          placeholder="Encontre sua medicação"
          icon={<Search size={24} color={palette.neutral[700]} />}
          // Does not open the keyboard at once, because it would cover the list.
          autoFocus={false}
          customBorder={styles.field}
          style={styles.input}
          onChange={search}
          onEnter={search}
        />
      </View>
    </View>
  );
};

const { palette, border, space } = theme.v2;

const box = {
  borderWidth: border.width.hairline,
  borderColor: palette.neutral[400],
  borderRadius: border.radius.sm,
} as const;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: space.xs,
    paddingTop: space.md,
    paddingHorizontal: space.sm,
  },
  back: { ...box, minWidth: 48, height: 50, alignItems: 'center', justifyContent: 'center' },
  search: { flex: 1 },
  field: { ...box, overflow: 'hidden' },
  input: { height: 48 },
  pressed: { opacity: 0.72 },
});
