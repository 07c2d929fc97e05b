/*
 * Checks that the second of two quick taps does not act on whatever the first has brought to the
 * same place. Each entry of cases becomes a test that walks from the home to a control, taps it
 * twice and looks for the text to which a single tap leads.
 */
import type { Name } from './AppPage';
import { test } from './harness';
import { signedIn } from './signIn';

type Case = {
  /** The controls to press first, from the home. */
  way: Name[];
  twice: Name;
  /** The control that is at the same place after the first tap. */
  behind: Name;
  sees: Name;
};

const cases: Record<string, Case> = {
  'opens a sheet': {
    way: ['Mais opções.'],
    twice: /^Meus Cartões/,
    behind: 'Tocar fora para sair',
    sees: 'Digite a senha do aplicativo',
  },
  'closes a sheet': {
    way: ['Mais opções.', 'Excluir conta'],
    twice: 'Cancelar',
    behind: 'Compre aqui',
    sees: 'Fale conosco',
  },
  'opens a tab from the home': {
    way: [],
    twice: /^Benefício Saldo, /,
    behind: /medicamento/,
    sees: 'Extrato',
  },
  'closes a page above the screen': {
    way: ['Ver benefícios.', 'Buscar redes', 'abrir opções de filtro'],
    twice: 'Voltar',
    behind: 'Voltar',
    sees: 'Carregar nessa área',
  },
  'goes back': {
    way: ['Mais opções.', /^Segurança/, /^Senha do aplicativo/],
    twice: 'Voltar',
    behind: 'Voltar',
    sees: 'Biometria',
  },
};

for (const [name, { way, twice, behind, sees }] of Object.entries(cases)) {
  test(`the second of two quick taps does nothing if the first ${name}`, async ({ app }) => {
    await signedIn(app);
    for (const step of way) await app.press(step);
    await app.pressTwice(twice, { behind });
    // Long enough for two transitions of 350 ms in a row, so an effect of the second tap would
    // show by now.
    await app.page.clock.runFor(1000);
    await app.sees(sees);
  });
}
