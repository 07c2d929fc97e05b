/*
 * Implements the sign-in by authorization code. The authorize routes check the client and show a
 * page. After a sign-in, they put the redirect address and the code challenge into a signed code
 * that is valid for a minute. The token route takes this code back, compares both claims with what
 * the client now sends and answers with tokens. The request isn't stored in between: the page's
 * form and links carry its query along. `world.usedTokens` makes a code work once.
 */
import { createHash } from 'node:crypto';
import { GatewayError } from '../graphql';
import { HttpError, type Reply, type Request, type Route } from '../router';
import { sandboxSettings } from '../settings';
import { checkToken, issueToken } from '../tokens';
import { accountOf, issueTokens, signIn } from './accounts';
import { escapeHtml, page } from './page';

const settings = sandboxSettings('');
/**
 * The addresses that the app may be sent back to. `checkClient` asks for one of them exactly, the
 * return route for one of them followed by a query.
 */
const redirects = [settings.O_AUTH_2_REDIRECT_URL, settings.O_AUTH_2_LOGOUT_URL];

/** The authorization server. People sign in on its page, and the app gets an authorization code. */
export const oauthRoutes: Route[] = [
  {
    method: 'GET',
    path: '/oauth/authorize',
    handle({ query }) {
      checkClient(query);
      return query.get('target') === 'register' ? registrationPage(query) : signInPage(query);
    },
  },
  {
    method: 'POST',
    path: '/oauth/authorize',
    handle({ query, body }, world) {
      // The form posts to the same address with the original query, which is checked again because
      // a POST can also come without the page.
      checkClient(query);
      const form = new URLSearchParams(body.toString('utf8'));
      try {
        const person = signIn(world, form.get('login') ?? '', form.get('password') ?? '');
        // The token route has no other record of this request, so the code itself carries the
        // redirect address and the challenge.
        const code = issueToken(
          'authorization',
          {
            uuid: person.account.uuid,
            redirect: query.get('redirect_uri'),
            challenge: query.get('code_challenge'),
          },
          60,
        );
        return leave(returnAddress(query, { code }));
      } catch (failure) {
        // A `GatewayError` means that the sign-in was refused, and the page is shown again with
        // the typed login. Other failures pass through unchanged.
        if (!(failure instanceof GatewayError)) throw failure;
        return signInPage(query, form.get('login') ?? '');
      }
    },
  },
  {
    method: 'GET',
    path: '/oauth/return',
    handle({ query }) {
      const address = query.get('to') ?? '';
      if (!redirects.some((known) => address.startsWith(`${known}?`))) {
        throw refused('invalid_redirect_uri');
      }
      return leave(address);
    },
  },
  {
    method: 'POST',
    path: '/oauth/access_token',
    handle(request, world) {
      const form = new URLSearchParams(request.body.toString('utf8'));
      if (form.get('grant_type') !== 'authorization_code') throw refused('invalid_request');
      if (clientOf(request, form) !== settings.O_AUTH_2_CLIENT_ID) throw refused('invalid_client');

      const check = checkToken('authorization', form.get('code') ?? undefined);
      // A missing, expired or wrongly signed code and a token for another use all end in the same
      // answer.
      if (!('claims' in check)) throw refused('invalid_grant');
      const { claims } = check;
      const verifier = createHash('sha256').update(form.get('code_verifier') ?? '');
      const person = accountOf(world, claims);
      // The redirect address has to be the one the code was issued for. If the code has a
      // challenge, the SHA-256 hash of the verifier, written in base64url, has to equal it.
      if (
        !person ||
        world.usedTokens.has(String(claims.jti)) ||
        claims.redirect !== form.get('redirect_uri') ||
        (claims.challenge && claims.challenge !== verifier.digest('base64url'))
      ) {
        throw refused('invalid_grant');
      }
      // Marked after all the checks, so an exchange with a wrong verifier or address doesn't use
      // up the code. A second exchange finds the `jti` here and is refused.
      world.usedTokens.add(String(claims.jti));
      const expires_in = person.account.sessionSeconds;
      return { body: { ...issueTokens(person), token_type: 'Bearer', expires_in } };
    },
  },
];

/**
 * Has to run before a page is made, since the pages build their links from `redirect_uri`. The
 * first mismatch decides the error.
 */
function checkClient(query: URLSearchParams): void {
  if (query.get('client_id') !== settings.O_AUTH_2_CLIENT_ID) throw refused('invalid_client');
  if (query.get('response_type') !== 'code') throw refused('unsupported_response_type');
  if (!redirects.includes(query.get('redirect_uri') ?? '')) throw refused('invalid_redirect_uri');
}

/** The client's id, from the form or from basic authentication. */
function clientOf({ headers }: Request, form: URLSearchParams): string | undefined {
  // Basic credentials win over the form's `client_id`. The decoded text `app:x` gives `app`.
  // Percent-decoding comes after the split, so an encoded colon stays part of the id.
  const basic = /^Basic (.+)$/.exec(headers.authorization ?? '')?.[1];
  if (!basic) return form.get('client_id') ?? undefined;
  return decodeURIComponent(Buffer.from(basic, 'base64').toString('utf8').split(':')[0] ?? '');
}

const refused = (error: string): HttpError => new HttpError(400, error, { error });

/** The sign-in page. After a refusal it shows the login that was typed. */
const signInPage = (query: URLSearchParams, refusedLogin?: string): Reply =>
  page(
    'Entrar',
    `<h1>Entrar</h1>
<p>Use os dados da sua conta para continuar no aplicativo.</p>
${refusedLogin === undefined ? '' : '<p role="alert">Não foi possível entrar. Confira seus dados.</p>'}
<form method="post" action="?${escapeHtml(query.toString())}">
  <label for="login">E-mail ou CPF</label>
  <input id="login" name="login" value="${escapeHtml(refusedLogin ?? '')}" autocomplete="username" autocapitalize="none" required autofocus>
  <label for="password">Senha</label>
  <input id="password" name="password" type="password" autocomplete="current-password" required>
  <button>Entrar</button>
</form>
<a class="button quiet" href="${returnLink(query, { error: 'access_denied' })}">Cancelar</a>`,
  );

/**
 * Creates no account. Its link takes the app straight to the outcome of a registration that still
 * waits for the e-mail's confirmation.
 */
const registrationPage = (query: URLSearchParams): Reply =>
  page(
    'Criar conta',
    `<h1>Criar conta</h1>
<p>Aqui se preenche o cadastro no site da identidade. Ele termina à espera da confirmação do e-mail.</p>
<a class="button" href="${returnLink(query, {
      error: 'unconfirmed_user',
      error_description: 'User registered, awaiting for email account confirmation',
    })}">Concluir cadastro</a>`,
  );

/**
 * A page that leads back into the app. Browsers can't open links with the app's scheme. There the app has
 * opened this page as a window, and the page sends the address to the app.
 */
const leave = (address: string): Reply =>
  page(
    'De volta ao aplicativo',
    `<h1>De volta ao aplicativo</h1>
<p>Esta janela já pode ser fechada.</p>
<script>
  const redirectedTo = ${JSON.stringify(address).replace(/</g, '\\u003c')};
  if (window.opener) window.opener.postMessage({ redirectedTo }, '*');
  else location.replace(redirectedTo);
</script>`,
  );

/**
 * The link is relative, so from `/oauth/authorize` it leads to `/oauth/return`. The address is
 * encoded as a whole, or its own `&state=` would become a parameter of the return route.
 */
const returnLink = (query: URLSearchParams, answer: Record<string, string>): string =>
  `return?to=${encodeURIComponent(returnAddress(query, answer))}`;

function returnAddress(query: URLSearchParams, answer: Record<string, string>): string {
  const state = query.get('state');
  const parameters = new URLSearchParams({ ...answer, ...(state && { state }) });
  return `${query.get('redirect_uri')}?${parameters}`;
}
