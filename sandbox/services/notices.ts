/*
 * Serves the texts of the consent service and a browser script that puts them into a page. The
 * script defines `window.OneTrust.NoticeApi`. Its `LoadNotices` takes the addresses of notices,
 * fetches them from the JSON route here and writes each `html` into the element with the matching
 * id. If the `settings` attribute of the script's tag, JSON in base64, names a `callbackUrl`, the
 * script posts to it once for each notice that loads, even if the page has no element for it.
 */
import { HttpError, type Route } from '../router';
import { sandboxSettings } from '../settings';

const settings = sandboxSettings('');

/**
 * Keyed by the ids from the settings, so a changed setting changes the address of its notice. If
 * two settings held the same id, the later entry would replace the earlier.
 */
const notices: Record<string, { title: string; content: string }> = {
  [settings.ONE_TRUST_NOTICE_USE]: {
    title: 'Termos de uso',
    content: 'as condições de uso do aplicativo',
  },
  [settings.ONE_TRUST_NOTICE_USE_FACIAL]: {
    title: 'Termos de uso, com reconhecimento facial',
    content: 'as condições de uso do aplicativo e do reconhecimento facial',
  },
  [settings.ONE_TRUST_NOTICE_PRIVACY]: {
    title: 'Política de Privacidade',
    content: 'como os dados pessoais são tratados',
  },
  [settings.ONE_TRUST_NOTICE_PRIVACY_FACIAL]: {
    title: 'Política de Privacidade, com reconhecimento facial',
    content: 'como os dados pessoais e a biometria facial são tratados',
  },
};

/** The notices of the consent service, and the script that shows them in a page. */
export const noticeRoutes: Route[] = [
  {
    method: 'GET',
    path: '/notices/notice.js',
    // `noticeScript` is declared further down, so it has to be read inside the handler. Reading it
    // directly in the array would fail while the module loads.
    handle: () => ({
      headers: { 'content-type': 'text/javascript; charset=utf-8' },
      body: noticeScript,
    }),
  },
  {
    method: 'GET',
    path: '/notices/:tenant/privacy-notices/:file',
    handle({ params }) {
      // The file name without its ending is the id: `abc.json` gives `abc`, and `abc` stays as it
      // is.
      const id = params.file?.replace(/\.json$/, '') ?? '';
      const notice = params.tenant === settings.ONE_TRUST_TENANT_ID ? notices[id] : undefined;
      if (!notice) throw new HttpError(404, 'No such notice');
      const { title, content } = notice;
      const html = `<h1>${title}</h1>
<p>Este texto representa ${content}. O documento em vigor é publicado pela empresa.</p>`;
      // The script builds the element's id from this `id`, not from the address it fetched.
      return { body: { id, title, html } };
    },
  },
];

/** Fills the element "otnotice-<id>" for each notice and reports the view to the page's callback. */
const noticeScript = `(() => {
  const { settings } = document.currentScript.attributes;
  const { callbackUrl } = settings ? JSON.parse(atob(settings.value)) : {};
  const load = async (address) => {
    const answer = await fetch(address);
    if (!answer.ok) throw new Error('Notice not found: ' + address);
    const { id, html } = await answer.json();
    const place = document.getElementById('otnotice-' + id);
    if (place) place.innerHTML = html;
    if (callbackUrl) await fetch(callbackUrl, { method: 'POST' });
  };
  window.OneTrust = {
    NoticeApi: {
      Initialized: Promise.resolve(),
      LoadNotices: (addresses) => Promise.all(addresses.map(load)),
    },
  };
})();
`;
