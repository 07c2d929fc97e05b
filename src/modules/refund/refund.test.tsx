/*
 * Runs the refund flow by pressing buttons in a rendered app, against a sandbox whose answers can
 * be made to fail or be held back. The tests cover what outlives a failure or a sign-out, what is
 * asked again, and what is announced. `openSteps` brings many of them to the steps of a filled
 * request, and `press` lets the app settle after a tap before the next check. Stored requests are
 * removed between tests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Button } from 'react-native';
import { signOut } from '@/flows/sign-out';
import { CameraView } from '@/platform/camera';
import { RefundStateProvider, useRefundState } from '@/services/app-state';
import { RefundSchema, write } from '@/services/database';
import { formatDate } from '@/services/dates';
import { leaveSession } from '@/services/leave-session';
import { formatCurrentRefund, getCurrentRefund } from '@/services/refund';
import { fillRefund } from '../../../test/fillRefund';
import { renderSignedIn } from '../../../test/renderSignedIn';
import { turns } from '../../../test/turns';
import { givenAccount } from './bank/givenAccount';
import { useNewRefund } from './requests/useNewRefund';

// Each test has new services, which give the same ids again.
afterEach(() => write((writer) => writer.remove(RefundSchema, {})));

const ana = { name: 'ANA', id: '201011', cardNumber: '6371000002010100' };

/** Opens the steps for Ana, who has filled them in before. Her company pays into a bank account. */
async function openSteps(before?: Parameters<typeof renderSignedIn>[2]) {
  const app = await renderSignedIn('529.982.247-25', { name: 'refund' }, before);
  await screen.findByText('Reembolso');
  await turns();
  // The data are put in before the start is pressed, so `start` goes on with this request and
  // shows its pharmacy.
  await act(() => fillRefund(app.world, ana.id, ana));
  await start();
  await screen.findByText('Drogaria Vida Boa', { exact: false });
  return app;
}

/** Starts a request, or goes on with the last one. */
async function start() {
  await press('pedir reembolso');
  await press(/^Ana Beatriz/);
  await press('Li e concordo');
}

async function press(name: string | RegExp) {
  // Looking for an enabled button makes `findByRole` wait until a button that is disabled during
  // loading can be pressed.
  fireEvent.press(await screen.findByRole('button', { name, disabled: false }));
  await turns();
}

test.each([
  ['refund/my-refunds', 'Refund_refundRequests'],
  ['refund/instructions-refund', 'Refund_termsOfAccept'],
] as const)('%s asks and tells nothing after a sign-out', async (route, operation) => {
  const { sandbox } = await renderSignedIn('529.982.247-25', {
    name: 'refund',
    params: { screen: route },
  });
  // Without a first request the comparison below would pass for a screen that asks nothing at all.
  expect(await sandbox.requests(operation)).not.toEqual([]);
  const asked = await sandbox.log('request');

  await act(() => leaveSession());
  expect(await sandbox.log('request')).toEqual(asked);
  expect(screen.queryByText(/^Ocorreu um erro/)).toBeNull();
});

test('a half-filled request outlives a sign-in that brought no id, and is gone on with', async () => {
  const operation = 'Beneficiary_profilesByIdentity';
  const id = `${operation}.0.beneficiary.profile.id`;
  // Another field fails each time, which must not matter.
  const other = `${operation}.0.companyFirebaseParameters`;
  // They are loaded again after the sign-in, and then after the first press.
  const { world, sandbox } = await renderSignedIn(
    '529.982.247-25',
    { name: 'refund' },
    {
      before: async (services) => {
        // The first two answers lack the id and the third has it, though another field fails in it
        // as well.
        await services.control('answer', { operation, failing: [id, other], times: 2 });
        await services.control('answer', { operation, failing: [other] });
      },
    },
  );
  await screen.findByText('Reembolso');
  await turns();
  await act(() => fillRefund(world, ana.id, ana));
  await press('pedir reembolso');
  await press(/^Ana Beatriz/);
  await screen.findByText('Não foi possível consultar seus dados. Tente novamente.');
  await start();
  await screen.findByText('Drogaria Vida Boa', { exact: false });
  // Two answers without the id and one with it: once the id is known, nothing asks again.
  expect(await sandbox.requests(operation)).toHaveLength(3);
});

test('whether a bank account is needed is asked until it is known', async () => {
  const failure = {
    operation: 'Refund_Screen_Parameter',
    errors: [{ message: 'Internal server error' }],
    data: { Refund_screenParameters: null },
    times: 2,
  };
  const { sandbox, place } = await openSteps({
    before: (services) => services.control('answer', failure),
  });
  await press('Pedir Reembolso');
  await waitFor(() => expect(place().name).toBe('refund/error-refund'));
  // The answer is held so that the state during the retry can be checked before the screen
  // changes.
  const held = await sandbox.hold({ operation: failure.operation });
  await press('TENTAR NOVAMENTE');
  expect(screen.getByRole('button', { name: /fazer depois/i })).toBeDisabled();
  await held.letGo();
  // Both failures are used up by now, so this answer tells that an account is needed, and the user
  // is led to the bank data.
  await waitFor(() => expect(place().name).toBe('refund/bank-data'));
  expect(await sandbox.requests('Refund_requestRefund')).toEqual([]);
});

test('VoiceOver says when a try starts, and when another one has failed', async () => {
  // With this value the press sends the request at once, without a step for the bank data.
  const parameters = { ReembolsoExigeConta: 'false' };
  const { sandbox, place } = await openSteps({
    before: (services) => services.control('person', { cpf: '52998224725', parameters }),
  });
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const said = () => say.mock.calls.map(([text]) => text);
  const canTryAgain = () =>
    screen.findByRole('button', { name: 'TENTAR NOVAMENTE', disabled: false });
  // Each try registers two documents.
  await sandbox.control('answer', { operation: 'Refund_addDocument', status: 500, times: 4 });
  // Two documents a try use up the four failures in two tries, so the third one succeeds.
  await press('Pedir Reembolso');
  // The screen with the failure is new, so VoiceOver reads it by itself.
  await canTryAgain();
  expect(said()).toEqual(['Enviando']);

  await press('TENTAR NOVAMENTE');
  await canTryAgain();
  // On the second failure the screen is already there, so the failure has to be announced.
  expect(said()).toEqual(['Enviando', 'Enviando', 'Algo deu errado!']);

  await press('TENTAR NOVAMENTE');
  await waitFor(() => expect(place().name).toBe('refund/refund-success'));
  await turns();
  expect(said()).toEqual(['Enviando', 'Enviando', 'Algo deu errado!', 'Enviando']);
});

test('a bank account is given once for a request, and is in the next one', async () => {
  // The company's other rule about accounts fails once, and is asked for again at the return to the list.
  const operation = 'Refund_Screen_Parameter';
  const failing = ['Refund_screenParameters.allowThirdPartyPaymentAccount'];
  const { sandbox } = await openSteps({
    before: (services) => services.control('answer', { operation, failing }),
  });
  fireEvent.press(await screen.findByText('Preencher Dados Bancários'));
  await screen.findByDisplayValue('118230');
  fireEvent.changeText(screen.getByLabelText('Nome do favorecido'), ' Ana Moreira ');
  // This digit is how the account is recognized in the next request.
  fireEvent.changeText(screen.getByLabelText('Dígito'), '7');
  await press('Continuar');
  await screen.findByText('Pedir Reembolso');
  const [update] = await sandbox.requests('Refund_updatePaymentAccount');
  expect(update?.variables).toMatchObject({ bankAccount: { id: '8801', name: 'Ana Moreira' } });

  // The gateway doesn't give the account for the next request.
  await sandbox.control('answer', { operation: 'Refund_paymentAccount', status: 500, times: 9 });
  await press('Sair do reembolso');
  await press('Sair');
  await start();
  fireEvent.press(await screen.findByText('Pedir reembolso'));
  // The gateway fails for the account, so the 7 can only come from what the app itself has kept.
  expect(await screen.findByDisplayValue('7')).toBeEnabled();
  expect(await sandbox.requests(operation)).toHaveLength(2);

  await act(() => signOut('welcome'));
  expect(givenAccount.get()).toBeUndefined();
});

test('no new request begins before it is known whether the last one has arrived', async () => {
  const parameters = { ReembolsoExigeConta: 'false' };
  const { sandbox, world, place } = await openSteps({
    before: (services) => services.control('person', { cpf: '52998224725', parameters }),
  });
  // The gateway accepts the request, but its answer has no id.
  const operation = 'Refund_requestRefund';
  await sandbox.control('answer', { operation, failing: [`${operation}.id`] });
  // The list of requests fails too, so the app can't learn from it whether the request arrived.
  await sandbox.control('answer', { operation: 'Refund_refundRequests', status: 500, times: 99 });
  await press('Pedir Reembolso');
  await press(/fazer depois/i);
  await press('Sair');
  await press('pedir reembolso');
  await press(/^Ana Beatriz/);
  await screen.findByText(/^Não foi possível consultar seu último pedido/);

  // Dropping the planned answers lets the list load again, and with it the app finds that the last
  // request has arrived.
  world.answers = [];
  await press('pedir reembolso');
  await press(/^Ana Beatriz/);
  await screen.findByText('Seu pedido anterior foi enviado com sucesso!');
  expect(place().name).toBe('refund/my-refunds');
});

/**
 * Calls `useNewRefund` directly and shows the state and city in a button's title, so the test can
 * read them without going through the steps.
 */
const Beginning = () => {
  const [{ state, city }, { setState, setCity }] = useRefundState();
  const [begin] = useNewRefund({ getAccount: () => null, onArrived: jest.fn() });
  const choose = () => {
    setState({ name: 'BA' });
    setCity({ name: 'Ilhéus' });
  };
  return (
    <>
      <Button title={`UF: ${state?.name}, cidade: ${city?.name}`} onPress={choose} />
      <Button title="Ana" onPress={() => begin(ana)} />
      <Button title="Miguel" onPress={() => begin({ ...ana, id: '201021' })} />
    </>
  );
};
const Refund = () => (
  <RefundStateProvider>
    <Beginning />
  </RefundStateProvider>
);

test('only a request that is gone on with keeps the state and city of its pharmacy', async () => {
  await renderSignedIn('529.982.247-25', { name: 'refund' }, { screen: Refund });
  await press('Ana');
  await press(/^UF/);
  await press('Ana');
  expect(screen.getByText('UF: BA, cidade: Ilhéus')).toBeOnTheScreen();
  // Miguel differs from Ana only in the id, so the id alone decides that this is another request.
  await press('Miguel');
  expect(screen.getByText('UF: undefined, cidade: undefined')).toBeOnTheScreen();
});

// A row gives the CNPJ in the code, the number expected after reading it, and what is typed into
// the CNPJ field first. With `null` the manual form isn't opened, while an empty string clears the
// field. The number 12 belongs to the filled request and shows only with its own CNPJ,
// 65162565000110.
test.each([
  ['the same pharmacy', '65162565000110', '12', null],
  ['another pharmacy', '86388315000173', '', null],
  ['a pharmacy that was typed over the last one', '86388315000173', '', '86388315000173'],
  ['another pharmacy after the last one was deleted', '86388315000173', '', ''],
  ['the same pharmacy after its number was deleted', '65162565000110', '12', ''],
])(
  'a receipt of %s (%s) has the number "%s", then the typed one',
  async (_, cnpj, number, typed) => {
    const params = { screen: 'refund/purchase-information' } as const;
    await renderSignedIn(
      '529.982.247-25',
      { name: 'refund', params },
      { before: () => fillRefund({ files: new Map(), origin: '' }, ana.id, ana) },
    );
    const read = async () => {
      await press('Ok, vamos lá');
      // The code goes straight to the camera view's callback. The CNPJ stands after the first six
      // digits.
      act(() => screen.UNSAFE_getByType(CameraView).props.onCode({ value: `352612${cnpj}` }));
      return screen.findByLabelText('Número do Cupom');
    };
    if (typed !== null) {
      await press('Preencher manualmente');
      fireEvent.changeText(screen.getByTestId('PurchaseData-cnpj-input'), typed);
      // Going back passes on the changed CNPJ, which must not decide the number once a code has
      // been read.
      await press('Voltar');
    }
    expect(await read()).toHaveDisplayValue(number);
    // A receipt of another pharmacy starts without a date, and the form can't go on without one.
    fireEvent.changeText(screen.getByLabelText('Data da Compra'), formatDate(new Date()));
    fireEvent.changeText(screen.getByLabelText('Número do Cupom'), '000.012.340');
    await press('Continuar');
    await press('Editar Dados');
    // The dots and leading zeros of 000.012.340 are gone when the same code is read again.
    expect(await read()).toHaveDisplayValue('12340');
  },
);

test('a sign-out deletes what was filled in', async () => {
  await openSteps();
  await act(() => signOut('welcome'));
  await waitFor(async () =>
    expect(formatCurrentRefund(await getCurrentRefund()).motive).toEqual({}),
  );
});

test('a suspended prescriber is refused, and blanks around a number do not count', async () => {
  const { place } = await openSteps();
  await press(/^Anexado, Fotos receita/);
  await press('Editar imagem');
  fireEvent.changeText(screen.getByLabelText('Número do conselho'), '12300');
  await press('Continuar');
  // The number 12300 is refused, so the form stays open and can be corrected.
  expect(place().name).toBe('refund/prescription-information');
  fireEvent.changeText(screen.getByLabelText('Número do conselho'), ' 12345 ');
  await press('Continuar');
  await screen.findByText('Receitas prontas para enviar');
});

test('a form is closed while it is looked up, so that nothing typed meanwhile is lost', async () => {
  const { sandbox } = await openSteps();
  await press(/^Anexado, Fotos receita/);
  await press('Editar imagem');
  const held = await sandbox.hold({ operation: 'Refund_prescriber' });
  const medicine = () => screen.findByRole('checkbox', { name: 'habilitar item' });
  expect(await medicine()).toBeEnabled();
  await press('Continuar');
  // The lookup is still held, so these checks see the form in the middle of it.
  expect(await medicine()).toBeDisabled();
  expect(screen.getByLabelText('Data da receita')).toBeDisabled();
  await held.letGo();
  await screen.findByText('Receitas prontas para enviar');
});
