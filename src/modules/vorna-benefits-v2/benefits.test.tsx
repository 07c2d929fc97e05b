/*
 * Drives the benefits tab as a signed-in person, against simulated services. Most tests open it
 * through `openTab`, wait with `shown` until a balance is there, and then press or read. For
 * failures, `before` prepares answers with status 500 for one named operation, and emptying
 * `world.answers` later lets the next try succeed. The texts that are looked for are those of the
 * app, so they are in Portuguese.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { renderSignedIn } from '../../../test/renderSignedIn';

const ana = '529.982.247-25';
/**
 * For this person the missing wallet leaves nothing to show, so the page offers another try. The
 * other person still sees a balance in that case.
 */
const onlyWallet = '384.756.192-82';

const openTab = (
  login: string,
  params?: { benefitType?: string | null; isIncentiveTermsAccepted?: boolean },
  options?: Parameters<typeof renderSignedIn>[2],
) =>
  renderSignedIn(
    login,
    { name: 'vorna-benefits-v2', params: { screen: 'vorna-benefits-v2/main', params } },
    options,
  );

/**
 * Waits for the balance and returns the benefit's name from its spoken label: "Saldo disponível do
 * benefício Farmácia é …" gives "Farmácia". It fails if two balances are shown.
 */
const shown = async () => {
  const { props } = await screen.findByLabelText(/^Saldo disponível do benefício .+ é/);
  return /do benefício (.+) é/.exec(props.accessibilityLabel)?.[1];
};

test('shows the balance that it was opened for, else the first', async () => {
  const { world } = await openTab(ana);
  const person = world.people.find(({ email }) => email === 'ana.moreira@example.com');
  const accounts = person?.wallet?.balanceAccountGroup.balanceAccountList ?? [];
  expect(await shown()).toBe('Farmácia');
  // Clean-up happens between tests, not within one, so the old tree has to be removed before the
  // next is opened.
  screen.unmount();

  // The parameter takes the id of an account, not its type. If the account were missing from the
  // test data, the id would be undefined and the first balance would fail the check below.
  const fuel = accounts.find(({ benefitType }) => benefitType === 'FUEL');
  await openTab(ana, { benefitType: fuel?.id });
  expect(await shown()).toBe('Combustível');
  screen.unmount();

  // This text is no account's id here, so the tab falls back to the first balance.
  await openTab(ana, { benefitType: 'INCENTIVE' });
  expect(await shown()).toBe('Farmácia');
});

test('another benefit can be chosen, with its own shortcuts and entries', async () => {
  await openTab(ana);
  await shown();
  expect(await screen.findByText('Buscar redes')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Trocar Benefício'));
  fireEvent.press(await screen.findByText('Saldo livre'));
  expect(await shown()).toBe('Saldo livre');
  // The search for places belongs to the pharmacy benefit, so it has to go when the free balance
  // is chosen.
  expect(screen.queryByText('Buscar redes')).toBeNull();
  fireEvent.press(screen.getByText('Saque'));
  expect(await screen.findByText('Como sacar seu saldo?')).toBeTruthy();
  // The explanation has one button, the one that closes it.
  expect(within(screen.getByTestId('componentUIOverlay')).getAllByRole('button')).toHaveLength(1);
  fireEvent.press(screen.getByText('Entendi'));
  await waitFor(() => expect(screen.queryByText('Como sacar seu saldo?')).toBeNull());
});

// The columns are whether the person has joined, the shortcuts in their order, and whether the
// invitation to learn more is shown. Joining adds three shortcuts and removes the invitation.
test.each([
  [true, ['Solicitação de incentivo Saúde', 'FAQ', 'Regulamento', 'Meus cartões'], false],
  [false, ['Meus cartões'], true],
])('with the incentive joined: %s', async (isIncentiveTermsAccepted, tiles, isInvited) => {
  await openTab(ana, { isIncentiveTermsAccepted });
  await shown();
  fireEvent.press(screen.getByLabelText('Trocar Benefício'));
  fireEvent.press(await screen.findByText('Vorna Tivaro'));
  expect(await shown()).toBe('Vorna Tivaro');
  // Each tile must contain exactly one text, or `getByText` throws.
  const labels = screen
    .getAllByTestId('shortcutItemButton')
    .map((tile) => within(tile).getByText(/./).props.children);
  expect(labels).toEqual(tiles);
  expect(Boolean(screen.queryByText('Clique aqui e saiba mais'))).toBe(isInvited);
});

test('a wallet that could not be loaded can be asked for again', async () => {
  await openTab(onlyWallet, undefined, {
    before: (services) =>
      services.control('answer', {
        operation: 'VornaWallet_balanceAccountGroups',
        status: 500,
        times: 9,
      }),
  });
  expect(await screen.findByText('Não foi possível carregar seus benefícios.')).toBeTruthy();
  expect(screen.getByText('Tentar novamente')).toBeTruthy();
});

test('who looks for another benefit learns that the wallet is missing, and gets it', async () => {
  const { world } = await openTab(ana, undefined, {
    before: (services) =>
      services.control('answer', {
        operation: 'VornaWallet_balanceAccountGroups',
        status: 500,
        times: 9,
      }),
  });
  await shown();
  fireEvent.press(screen.getByLabelText('Trocar Benefício'));
  // The balance on the tab stays usable; the failure is told in the list, where the other benefits
  // would be.
  await screen.findByText('Não foi possível carregar os saldos do seu cartão.');
  world.answers = [];
  fireEvent.press(screen.getByText('Tentar novamente'));
  // The list names the group, "Mobilidade", while the tab names the balance in it, "Combustível".
  fireEvent.press(await screen.findByText('Mobilidade'));
  expect(await shown()).toBe('Combustível');
});

test('balance and purchases that failed together say so once', async () => {
  const { world } = await openTab(ana, undefined, {
    before: (services) =>
      services.control('answer', {
        operation: 'Statement_beneficiaryByCard',
        status: 500,
        times: 9,
      }),
  });
  // `findByText` rejects if the text occurs twice, so this line is the proof that the message is
  // shown once. The same holds for the button pressed below.
  await screen.findByText('Não foi possível carregar seu saldo.');
  world.answers = [];
  fireEvent.press(screen.getByText('Tentar novamente'));
  await screen.findByText('Total gasto no mês');
  // Ana's R$ 89,90 and Miguel's R$ 46,90.
  expect(screen.getByText(/^R\$.136,80$/)).toBeTruthy();
});

test('another try for the purchases also loads the balance above them', async () => {
  const operation = 'VornaWallet_accountStatements';
  const { sandbox, world } = await openTab(
    ana,
    { benefitType: 'balance-1-2' },
    { before: (services) => services.control('answer', { operation, status: 500, times: 9 }) },
  );
  // The failure has to be on the screen before the prepared answers are removed, or the first
  // request might succeed.
  const retry = await screen.findByText('Tentar novamente');
  world.answers = [];
  // The balance changes between the two tries. The new amount can appear only if the button loads
  // the balance again, and not just the purchases.
  await sandbox.control('person', { cpf: ana, balances: { FUEL: 12.5 } });
  fireEvent.press(retry);
  expect(await screen.findByText('Posto Estrada Nova')).toBeTruthy();
  expect(await screen.findByLabelText(/^Saldo disponível .+ é R\$.12,50$/)).toBeTruthy();
});

test('the cards open after a check of who is asking, which is gone then', async () => {
  const { place } = await openTab(ana);
  await shown();
  fireEvent.press(screen.getByText('Meus cartões'));
  fireEvent.changeText(await screen.findByLabelText('Senha do aplicativo'), 'Senha123');
  fireEvent.press(screen.getByText('Próximo'));
  // The password sheet is checked after the cards have opened, because it must not remain above
  // them.
  await waitFor(() => expect(place().name).toBe('more/my-cards'));
  await waitFor(() => expect(screen.queryByText('Digite a senha do aplicativo')).toBeNull());
});

test('a next benefit that could not be asked for is not made up', async () => {
  const { sandbox } = await openTab(
    ana,
    { benefitType: 'balance-1-2' },
    {
      before: (services) =>
        services.control('answer', {
          operation: 'VornaWallet_accountHolderDetails',
          status: 500,
          times: 9,
        }),
    },
  );
  expect(await shown()).toBe('Combustível');
  // Shows that the details were asked for, and not again after the failure. Without this, the
  // missing text below could also mean that nobody asked.
  expect(await sandbox.requests('VornaWallet_accountHolderDetails')).toHaveLength(1);
  // Waits for the purchases first, so that the absence is checked on a page with content.
  expect(await screen.findByText('Posto Estrada Nova')).toBeTruthy();
  expect(screen.queryByText(/^Próximo benefício/)).toBeNull();
});

test('the incentive shows its own balance and limit when those of the month cannot be had', async () => {
  await openTab(
    ana,
    { benefitType: 'balance-1-4', isIncentiveTermsAccepted: true },
    {
      before: (services) =>
        services.control('answer', {
          operation: 'VornaWallet_incentiveBalanceByCurrentMonth',
          status: 500,
          times: 9,
        }),
    },
  );
  // The failed request concerns just the current month, so the incentive stays selected and its
  // limit of R$ 150,00 comes from elsewhere.
  expect(await shown()).toBe('Vorna Tivaro');
  expect(await screen.findByText(/^Limite de ganho mensal: R\$.150,00$/)).toBeTruthy();
});
