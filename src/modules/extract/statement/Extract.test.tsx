/*
 * Renders the statement for several people of the sandbox and checks the texts that depend on
 * their company and purchases, and the message after a failed first load.
 */
import { screen } from '@testing-library/react-native';
import { renderSignedIn } from '../../../../test/renderSignedIn';
import { Extract } from './Extract';

/**
 * The screen is set after the spread, so the options of a test can add to the setup but not
 * replace Extract.
 */
const open = (login: string, before?: Parameters<typeof renderSignedIn>[2]) =>
  renderSignedIn(login, { name: 'home' }, { ...before, screen: Extract });

test.each([
  [
    'each member saves for themselves',
    'ana.moreira@example.com',
    ['Você economizou R$\u00a048,25', 'Você economizou R$\u00a032,75 este mês', 'Pago em folha:'],
  ],
  [
    'a company’s own words stand for list price, discount and price paid',
    'olivia.santana@example.com',
    ['Desconto', 'R$\u00a0156,90', /^Renovação: 21/, 'Você pagou'],
  ],
  ['nothing bought yet', 'paulo.tavares@example.com', ['Nenhuma compra neste mês!']],
  ['special credits stand beside the limit', 'silvia.farias@example.com', ['Anual']],
])('%s', async (_case, login, texts) => {
  await open(login);
  // A text may appear more than once, for example for several members, so one match is enough.
  // findAllByText throws if there is none.
  for (const text of texts) expect((await screen.findAllByText(text))[0]).toBeTruthy();
});

test('a first load that fails can be tried again', async () => {
  // Two answers fail, so a single automatic repeat of the request wouldn't hide the error.
  await open('ana.moreira@example.com', {
    before: (services) =>
      services.control('answer', {
        operation: 'Statement_beneficiaryByCard',
        status: 500,
        times: 2,
      }),
  });
  await screen.findByText(/^Houve um problema para acessar a tela de extrato/);
});
