/*
 * Serves plain pages under the partner's paths. Those made by `site` show just their title, while
 * the sign-up page depends on the query: it needs a known plan and the partner code from the
 * settings.
 */
import { HttpError, type Route } from '../router';
import { sandboxSettings } from '../settings';
import { page } from './page';

const { RUVO_PARTNER_CODE: partnerCode } = sandboxSettings('');

/**
 * The plan codes that the sign-up page accepts, with the names it shows for them.
 */
const plans: Record<string, string> = {
  ruvo_basic_tavelmira: 'Plano Básico',
  ruvo_plus_tavelmira: 'Plano Plus',
};

const site = (path: string, title: string): Route => ({
  method: 'GET',
  path,
  handle: () => page(title, `<h1>${title}</h1><p>Aqui abre a página do parceiro.</p>`),
});

/** The websites of the partner's health card and of its platform. */
export const partnerSiteRoutes: Route[] = [
  {
    method: 'GET',
    path: '/ruvo/cadastre-se',
    handle({ query }) {
      const plan = plans[query.get('plan_code') ?? ''];
      // A wrong plan and a wrong partner code get the same 404. The heading below shows the name
      // from `plans`, not the text of the query, so it needs no escaping.
      if (!plan || query.get('partner') !== partnerCode) throw new HttpError(404, 'Unknown plan');
      return page('Assinatura', `<h1>${plan}</h1><p>Aqui se assina o cartão Ruvo +Saúde.</p>`);
    },
  },
  site('/ruvo/', 'Ruvo +Saúde'),
  site('/ruvo/assinante', 'Área do assinante'),
  site('/ruvo/cartao/', 'Cartão Ruvo +Saúde'),
  site('/ruvo/aviso-de-privacidade', 'Aviso de privacidade'),
  site('/ruvo/privacidade', 'Portal de Privacidade'),
  site('/ruvo/titular', 'Portal de Relacionamento com o Titular'),
  site('/zenpo/politica-de-privacidade', 'Política de Privacidade'),
  site('/zenpo/termos-de-uso', 'Termos de Uso'),
];
