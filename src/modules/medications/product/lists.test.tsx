/*
 * Draws the product list of each interface with a repeated id, then with fewer products, and
 * counts the rows that remain. The products pass through `formatProductsParsed`, so the lists get
 * records of the same form as from a search.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { ParsedProduct } from '@/records/product';
import { ThemeProvider } from '@/theme';
import { ProductItem } from './classic/ProductItem';
import { ProductList as ClassicList } from './classic/ProductList';
import { formatProductsParsed } from './parse';
import { ProductList } from './vorna/ProductList';

/**
 * Repeated ids give separate products. They share one name, which `spokenProduct` writes in small
 * letters, the form that `rowsDrawn` counts.
 */
const productsOf = (...ids: string[]) =>
  formatProductsParsed({
    Products_products: {
      edges: ids.map((id) => ({
        node: {
          id,
          name: 'LOSARTANA',
          description: null,
          eanInformation: null,
          activePrinciple: null,
          isGeneric: null,
          productLPM: null,
          industry: null,
          benefits: null,
          ean: null,
          bookmark: null,
        },
      })),
    },
  });

const common = { onRefresh: () => undefined, empty: <Text>Nada</Text> };
const lists = {
  old: (data: ParsedProduct[]) => (
    <ClassicList {...common} data={data} renderProduct={(item) => <ProductItem item={item} />} />
  ),
  new: (data: ParsedProduct[]) => <ProductList {...common} data={data} isRefreshing={false} />,
};

test.each(['old', 'new'] as const)(
  'the list of the %s interface leaves no product behind when two had the same id',
  (look) => {
    const view = render(lists[look](productsOf('1', '1', '2')), { wrapper: ThemeProvider });
    expect(rowsDrawn()).toHaveLength(3);
    // The second drawing updates the same tree, so React matches old and new rows by their keys.
    // Two rows with equal keys could leave one behind, and the count would then be above 1.
    view.rerender(lists[look](productsOf('2')));
    expect(rowsDrawn()).toHaveLength(1);
  },
);

/** Reads the labels of the drawn output, because queries miss rows that React has left behind on the screen. */
const rowsDrawn = () =>
  JSON.stringify(screen.toJSON(), (name, value) =>
    name === 'props' ? value.accessibilityLabel : value,
  ).match(/"Produto losartana/g);
