/*
 * Opens the home at its last tab for several logins and checks what the menu offers and what its
 * rows do. The login decides which benefits the person has, and so which rows appear. The deletion
 * tests replace the sending of the request with one that fails, stays open or never answers, and
 * then read the messages on the screen. Each of these mocks covers a single call, so a later call
 * reaches the real function again.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cloudDocuments } from '@/platform/cloud-documents';
import { leaveSession } from '@/services/leave-session';
import { renderSignedIn } from '../../../../test/renderSignedIn';
import { turns } from '../../../../test/turns';

const openTab = (login: string, before?: Parameters<typeof renderSignedIn>[2]) =>
  renderSignedIn(login, { name: 'home-vorna-benefits', params: { screen: 'more/main' } }, before);

/**
 * The order matters: the first test filters this list and compares the result as an array, so the
 * missing labels must be given in the same order.
 */
const everything = [
  'Programas da Indústria',
  'Segurança',
  'Dependentes',
  'Meus Cartões',
  'Fale conosco',
  'Suporte',
];

test.each<[who: string, login: string, missing: string[], hasCard: boolean]>([
  ['everything', '529.982.247-25', [], false],
  ['the wallet alone', '384.756.192-82', ['Programas da Indústria', 'Dependentes'], true],
  ['the pharmacy alone', '517.293.846-09', ['Programas da Indústria'], false],
])('who has %s finds the rows for it', async (_, login, missing, hasCard) => {
  await openTab(login);
  await screen.findByText('Segurança');
  expect(everything.filter((label) => !screen.queryByText(label))).toEqual(missing);
  // This row hangs on the answer to a request of its own, which may come after the menu, so the
  // check is repeated until it holds.
  await waitFor(() => expect(Boolean(screen.queryByText('Ativar cartão'))).toBe(hasCard));
});

test('the cards open after a check of who is asking, all else at once', async () => {
  const { place } = await openTab('529.982.247-25');
  fireEvent.press(await screen.findByText('Meus Cartões'));
  expect(await screen.findByText('Digite a senha do aplicativo')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Fechar'));
  fireEvent.press(screen.getByText('Suporte'));
  await waitFor(() => expect(place().name).toBe('more/support-vorna'));
});

test('a deletion is asked for, and a failure says so', async () => {
  const add = jest.spyOn(cloudDocuments, 'add').mockRejectedValueOnce(new Error('offline'));
  await openTab('529.982.247-25');
  fireEvent.press(await screen.findByText('Excluir conta'));
  fireEvent.press(await screen.findByText('Quero excluir minha conta'));
  expect(await screen.findByText(/^Ooops, houve um problema na solicitação/)).toBeTruthy();
  // The second press meets no mock, so it shows that the request can be sent again after a
  // failure.
  fireEvent.press(await screen.findByText('Quero excluir minha conta'));
  expect(await screen.findByText('Solicitação enviada')).toBeTruthy();
  expect(add).toHaveBeenLastCalledWith('deleteRequests', {
    nome: 'Ana Beatriz Moreira',
    email: 'ana.moreira@example.com',
    dataSolicitacao: expect.stringMatching(/Z$/),
  });
});

test('who signs in next is told nothing of a deletion', async () => {
  let answer = () => {};
  // The promise stays open until the test calls `answer`, so the session ends while the request is
  // still under way.
  const add = jest.spyOn(cloudDocuments, 'add').mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await openTab('529.982.247-25');
  fireEvent.press(await screen.findByText('Excluir conta'));
  fireEvent.press(await screen.findByText('Quero excluir minha conta'));
  await waitFor(() => expect(add).toHaveBeenCalled());
  await act(() => leaveSession());
  await act(async () => {
    answer();
    await turns();
  });
  expect(screen.queryByText(/^(Solicitação enviada|Ooops)/)).toBeNull();
});

test('a deletion that gets nowhere without a connection is not called sent', async () => {
  jest.spyOn(cloudDocuments, 'add').mockReturnValueOnce(new Promise(() => undefined));
  await openTab('529.982.247-25');
  fireEvent.press(await screen.findByText('Excluir conta'));
  const button = await screen.findByText('Quero excluir minha conta');
  // The clock is replaced just before the press, so that the time limit of the request runs on the
  // fake one and 30 seconds pass at once.
  jest.useFakeTimers();
  fireEvent.press(button);
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  jest.useRealTimers();
  expect(await screen.findByText(/^Ooops, houve um problema na solicitação/)).toBeTruthy();
});
