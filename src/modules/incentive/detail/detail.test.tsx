/*
 * Renders the detail screen in a real navigator and checks what each status shows. A table runs
 * one base record through eight statuses and compares the title, the value, the strike-through and
 * three optional texts. A second test opens the same record twice to show that rendering leaves
 * its history unchanged.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { AccountStatement } from '@/records/wallet';
import { ThemeProvider } from '@/theme';
import { IncentiveTransactionDetail } from './IncentiveTransactionDetail';

const Stack = createNativeStackNavigator();

/**
 * The screen reads its record from the route, so the record is handed over as the initial
 * parameters and not as a property.
 */
const open = (item: AccountStatement) =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="detail"
          component={IncentiveTransactionDetail}
          initialParams={{ item }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: ThemeProvider },
  );

/**
 * The base record has a description and an expiry date for every status. A row that expects
 * neither therefore proves that the screen hides them, not that they were missing.
 */
const entry: AccountStatement = {
  merchantName: 'Drogaria',
  incentiveValue: 86.4,
  incentiveFriendlyId: '90',
  incentiveExpirationDate: '2027-03-05',
  description: 'Falta a data. Falta o carimbo',
  historic: [
    { status: 'requested', createdAt: '2027-01-01T12:00:00' },
    { status: 'approved', createdAt: '2027-01-02T16:00:00' },
  ],
};

/**
 * The two sentences of the description, each with its tab and bullet, exactly as the timeline
 * joins them.
 */
const reasons = '\t • Falta a data.\n\t • Falta o carimbo';
const expiry = '05/03/2027';
const note = /^O tempo médio/;

// The columns are the status, its title, the value, whether the value is struck through, and which
// optional texts appear. The amount has a no-break space after "R$", so an ordinary space here
// would not match.
test.each<[string, string, string, boolean, (string | RegExp)[]]>([
  ['requested', 'Incentivo solicitado', 'R$\u00a086,40', false, []],
  ['in_analysis', 'Incentivo em análise', 'Em análise', false, [note]],
  ['in_manual_analysis', 'Incentivo em análise', 'Em análise', false, []],
  ['approved', 'Incentivo aprovado', 'R$\u00a086,40', false, [expiry]],
  [
    'partially_approved',
    'Incentivo parcialmente aprovado',
    'R$\u00a086,40',
    false,
    [expiry, reasons],
  ],
  ['rejected', 'Incentivo reprovado', 'R$\u00a086,40', true, [reasons]],
  ['error', 'Incentivo reprovado', 'R$\u00a086,40', true, [reasons]],
  ['expired', 'Incentivo expirado', 'R$\u00a086,40', true, []],
])('%s', (incentiveStatus, title, value, isStruck, shown) => {
  open({ ...entry, incentiveStatus });
  // The title can occur twice, in the badge and in the history: 'requested' is also the status of
  // the first entry. So one match or more is enough.
  expect(screen.getAllByText(title).length).toBeGreaterThan(0);
  const { textDecorationLine } = StyleSheet.flatten(screen.getByText(value).props.style);
  expect(textDecorationLine === 'line-through').toBe(isStruck);
  // All three texts are checked in each row, and those that aren't listed must be absent. The
  // normalizer returns the text untouched because the default one trims and collapses white space,
  // which would remove the tabs and line breaks of the reasons.
  for (const text of [note, expiry, reasons]) {
    expect(screen.queryAllByText(text, { normalizer: (given) => given })).toHaveLength(
      shown.includes(text) ? 1 : 0,
    );
  }
});

// Both rounds use the same object. If the timeline reversed the record's own array, the second
// opening would begin with the oldest entry.
test('the history begins with the newest status, also when it is opened again', () => {
  const item = { ...entry, incentiveStatus: 'partially_approved' };
  for (let opening = 0; opening < 2; opening += 1) {
    const view = open(item);
    const dates = screen.getAllByText(/ - \d\d:\d\d$/).map(({ props }) => props.children);
    expect(dates).toEqual([' 02/01/2027 - 16:00', ' 01/01/2027 - 12:00']);
    // Without this, the first screen would still be mounted and its dates would be found in the
    // second round as well.
    view.unmount();
  }
});
