/*
 * Serves fixed web pages and a banner image. The handlers read nothing from the request or the
 * world, so the answers don't change and the constant texts go into the HTML without escaping.
 */
import type { Route } from '../router';
import { page } from './page';

/**
 * The second text of a pair completes the sentence "Esta parte representa …" on the programme
 * page, so it starts in lower case and has no full stop.
 */
const parts = [
  ['Regulamento', 'as regras de participação no programa'],
  ['Descontos', 'os produtos participantes e seus descontos'],
  ['Termos e condições de uso', 'as condições de uso do programa'],
  ['Aviso de privacidade', 'como os dados dos participantes são tratados'],
];

/**
 * `store` goes into the heading as it is, so a name with HTML characters would need `escapeHtml`.
 */
const storePage = (path: string, store: string): Route => ({
  method: 'GET',
  path,
  handle: () => page(store, `<h1>${store}</h1><p>Aqui abre a página do aplicativo na loja.</p>`),
});

/** A banner that a company shows on the home. */
const banner = `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="240">
<rect width="720" height="240" fill="#2f3d60"/>
<circle cx="610" cy="120" r="150" fill="#f37021"/>
<text x="48" y="112" font-family="sans-serif" font-size="40" font-weight="bold" fill="#fff">Semana da saúde</text>
<text x="48" y="160" font-family="sans-serif" font-size="26" fill="#fff">Descontos em toda a rede</text>
</svg>`;

/** Web pages such as the rules of the industry's programme. The app finds their parts by an id. */
export const pageRoutes: Route[] = [
  {
    method: 'GET',
    path: '/pages/program',
    // Repeats the paragraph six times under each heading, which makes the page long: the four
    // parts give 24 paragraphs. `join('')` avoids the commas that an array would leave between
    // them.
    handle: () =>
      page(
        'Programa',
        `<h1>Programa</h1>
${parts
  .map(
    ([title, content]) => `<h4 id="this-is-an-h4-example">${title}</h4>
${`<p>Esta parte representa ${content}. O texto é publicado pela empresa.</p>\n`.repeat(6)}`,
  )
  .join('')}`,
      ),
  },
  {
    method: 'GET',
    path: '/pages/my-benefit',
    handle: () =>
      page(
        'Meu benefício',
        '<h1>Meu benefício</h1><p>Esta página é da empresa, que publica nela as regras do benefício.</p>',
      ),
  },
  {
    method: 'GET',
    path: '/pages/banner.svg',
    // The content type tells the browser to draw the text as an image.
    handle: () => ({ headers: { 'content-type': 'image/svg+xml' }, body: banner }),
  },
  storePage('/pages/app-store', 'App Store'),
  storePage('/pages/google-play', 'Google Play'),
];
