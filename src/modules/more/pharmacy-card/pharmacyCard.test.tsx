import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { FamilyCard } from '@/records/card';
import { renderSignedIn } from '../../../../test/renderSignedIn';
import { turns } from '../../../../test/turns';

const generate = 'Beneficiary_generateTemporaryCard';

const card: FamilyCard = {
  id: '23101',
  name: 'Teresa Albuquerque Sampaio',
  // After an invitation the app stores the dependent's CPF with dots and a hyphen.
  identity: '218.436.509-24',
  cardNumber: '6371000002310100',
  temporaryCardNumber: undefined,
  companyName: undefined,
  cardName: 'Teresa Sampaio',
  created_at: undefined,
  expire_at: undefined,
  dependentNumber: '00',
  type: 'holder',
  isHolder: true,
};

type Steer = Parameters<typeof renderSignedIn>[2];

const open = (options: Steer) =>
  renderSignedIn(
    '218.436.509-24',
    {
      name: 'more',
      params: { screen: 'more/card-details-pharmacy', params: { card, dependents: [] } },
    },
    options,
  );

afterEach(() => jest.restoreAllMocks());

test('a late answer to an older request does not replace a newer number', async () => {
  let letGo = async () => {};
  const { sandbox } = await open({
    before: async (services) => {
      ({ letGo } = await services.hold({ operation: generate }));
    },
  });
  fireEvent.press(await screen.findByText('Atualizar cartão'));
  const number = (await screen.findByText(/^6372 /)).props.children;
  await letGo();
  await turns();
  expect(await sandbox.requests(generate)).toHaveLength(2);
  expect(screen.getByText(/^6372 /).props.children).toBe(number);
});

test('if a new number has already expired, the app asks again once, and then after a minute', async () => {
  const { sandbox } = await open({
    before: (services) => services.control('temporary-card', { seconds: -5 }),
  });
  const asked = () => sandbox.requests(generate);
  await waitFor(async () => expect(await asked()).toHaveLength(2));
  await turns();
  expect(await asked()).toHaveLength(2);

  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  await waitFor(async () => expect(await asked()).toHaveLength(3));
});
