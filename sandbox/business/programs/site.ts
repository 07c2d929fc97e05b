/*
 * Serves a small registration page: GET shows a form, and POST checks the answers and adds a
 * registration to the world. The programme queries read the same registrations, so a new one is
 * there on their next call. Refusals show the form again with a message.
 */
import type { Reply, Route } from '../../router';
import { digits } from '../../services/accounts';
import { escapeHtml, page } from '../../services/page';
import { programs, registration, registrationsOf } from './data';

const path = '/program-registration';

/** The website of the programme. It needs no cookies or storage. */
export const registrationSite: Route[] = [
  { method: 'GET', path, handle: () => form() },
  {
    method: 'POST',
    path,
    handle({ body }, world) {
      const answers = new URLSearchParams(body.toString('utf8'));
      const cpf = digits(answers.get('cpf') ?? '');
      if (cpf.length !== 11) return form('Informe um CPF com 11 números.');

      // The option values of the form are positions in the first programme's list, and
      // registration reads that same list, so the form must show it complete and in order.
      const added = registration(Number(answers.get('medicine')));
      const known = registrationsOf(world).get(cpf) ?? [];
      // The bar code decides what counts as the same, so another pack of the same medicine can
      // still be added.
      if (known.some(({ ean }) => ean === added.ean)) {
        return form('Este CPF já está cadastrado neste medicamento.');
      }
      // Needed even for the first registration, since the empty list above is not yet in the map.
      registrationsOf(world).set(cpf, [...known, added]);
      return page(
        'Cadastro concluído',
        `<h1>Cadastro concluído</h1>
<p>O desconto em ${escapeHtml(added.product_name)} já está ativo. Volte ao aplicativo para ver seus benefícios.</p>
<a class="button quiet" href="${path}">Cadastrar outro medicamento</a>`,
      );
    },
  },
];

const form = (refusal?: string): Reply =>
  page(
    'Programa Orquelo',
    `<h1>Programa Orquelo</h1>
<p>Cadastre-se para comprar seu medicamento com desconto.</p>
${refusal ? `<p role="alert">${refusal}</p>` : ''}
<form method="post" action="${path}">
  <label for="cpf">CPF</label>
  <input id="cpf" name="cpf" inputmode="numeric" required>
  <label for="medicine">Medicamento</label>
  <select id="medicine" name="medicine">${programs[0]?.elegibleProducts
    .map(({ product }, at) => `<option value="${at}">${escapeHtml(product.name)}</option>`)
    .join('')}</select>
  <button>Cadastrar</button>
</form>`,
  );
