/*
 * Tests the list of purchases in two ways. Three tests open the whole screen as a signed-in person
 * and check what it shows without a card, without cycles and after a failed load. The last one
 * draws the component alone and counts its rows after the purchases change.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { combinePurchases } from '@/services/statement';
import { renderSignedIn } from '../../../../test/renderSignedIn';
import { PharmacyIncentiveList } from './PharmacyIncentiveList';

/**
 * The time is now, so that the sixty-day check in the list keeps the purchase whenever the test
 * runs.
 */
const purchase = (id: string) => ({
  node: {
    authorization: { id },
    timestamp: new Date().toISOString(),
    store: { companyName: 'DROGARIA' },
    items: [{ quantity: 1, product: { name: 'Losartana' } }],
    payment: { total: 10 },
  },
});

const listOf = (...codes: string[]) => (
  <PharmacyIncentiveList
    usersExtract={combinePurchases({
      name: 'ANA',
      cardNumber: '1',
      purchases: { edges: codes.map(purchase) },
      dependents: [],
    })}
    purchasesSelected={[]}
    goToDetails={() => undefined}
    handleAddPurchase={() => undefined}
  />
);

// Without an active card number `usePurchases` doesn't wait for cycles, so the list is drawn with
// its empty text instead of an error.
test('people who wait for their first card have no purchases', async () => {
  await renderSignedIn('saulo.vieira@example.com', {
    name: 'incentive',
    params: { screen: 'incentive/purchasePharmacyData' },
  });
  await screen.findByText('Nenhuma compra encontrada');
});

test('a new card without cycles has no purchases', async () => {
  const operation = 'Statement_beneficiaryByCard';
  // The cycles are null here without an error. `usePurchases` takes that for a new card once the
  // load has ended, and not for a failure.
  const data = { [operation]: { name: 'ANA', cycles: null, dependents: null } };
  await renderSignedIn(
    '529.982.247-25',
    { name: 'incentive', params: { screen: 'incentive/purchasePharmacyData' } },
    { before: (services) => services.control('answer', { operation, data, times: 9 }) },
  );
  await screen.findByText('Nenhuma compra encontrada');
});

test('purchases that have failed can be loaded again', async () => {
  const operation = 'Statement_beneficiaryByCard';
  // The number of failing answers is limited, so that the load after the press can succeed.
  const plan = { operation, failing: [`${operation}.cycles`], times: 2 };
  await renderSignedIn(
    '529.982.247-25',
    { name: 'incentive', params: { screen: 'incentive/purchasePharmacyData' } },
    { before: (services) => services.control('answer', plan) },
  );
  fireEvent.press(await screen.findByText('Tentar novamente'));
  await screen.findByText('ANA MOREIRA');
});

test('purchases with the same code leave the list together', () => {
  // Two rows share the code 'a'. With the code as key, React would see a duplicate and could leave
  // one of them on the screen. Each row has one invoice pill, so the count of pills is the count
  // of rows.
  const { rerender } = render(listOf('a', 'a', 'b'));
  expect(rowsDrawn()).toHaveLength(3);
  rerender(listOf('b'));
  expect(rowsDrawn()).toHaveLength(1);
});

/** Finds the rows in the drawn output, because queries miss rows that React has left behind on the screen. */
const rowsDrawn = () => JSON.stringify(screen.toJSON()).match(/"Nota fiscal [a-z]+"/g);
