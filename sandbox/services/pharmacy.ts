/*
 * Leads to the shop in three steps, each of which needs the token from the step before. The
 * client's credentials give a `pharmacy` token, which allows a family to be registered. The
 * registration decrypts the card numbers, keeps them in the world's data by CPF and answers with a
 * `shop` token that carries this CPF. The shop page finds the customer by it and lists the cards.
 */
import { constants, privateDecrypt } from 'node:crypto';
import { array, type InferType, string, ValidationError } from 'yup';
import { privateKey } from '../data/partnerKey';
import { HttpError, jsonBody, type Request, type Route } from '../router';
import { sandboxSettings } from '../settings';
import { strict } from '../steering';
import { bearer, checkToken, issueToken } from '../tokens';
import { worldData } from '../world';
import { escapeHtml, page } from './page';

const { DORVI_FARMACIA_CLIENT_ID: clientId, DORVI_FARMACIA_CLIENT_SECRET: clientSecret } =
  sandboxSettings('');
/**
 * The lifetime of both the client's token and the shop's token.
 */
const seconds = 3600;

/** The partner's online pharmacy. It registers families with their cards and sells only to them. */
export const pharmacyRoutes: Route[] = [
  {
    method: 'POST',
    path: '/dorvi/token',
    handle(request) {
      const { client_id, client_secret } = jsonBody(request);
      // The credentials belong in the JSON body. A request that also has an `Authorization` header
      // is refused even if they are right.
      if (client_id !== clientId || client_secret !== clientSecret || request.headers.authorization)
        throw refused(401, 'client');
      return { body: { access_token: issueToken('pharmacy', { client_id }, seconds) } };
    },
  },
  {
    method: 'POST',
    path: '/dorvi/register',
    handle(request, world) {
      const check = checkToken('pharmacy', bearer(request.headers.authorization));
      if (!('claims' in check)) throw refused(401, 'token');
      const { identify, ...person } = registrationIn(request);
      // The request names the customer twice, and both places have to hold the same CPF.
      if (identify.id !== person.doc_number) throw refused(422, 'identify');

      // Puts the customer's own card before the memberships, an order the shop page relies on: two
      // memberships give three cards. If one number can't be decrypted, the whole registration is
      // refused before anything is stored.
      const cards = [{ name: person.f_name, ...identify }, ...(identify.memberships ?? [])].map(
        ({ name, card_number }) => ({ name, card: decrypted(card_number) }),
      );
      // Registering the same CPF again replaces the earlier name and cards.
      customersOf(world).set(person.doc_number, { name: person.f_name, cards });
      world.log.record('customer', { ...person, cards });
      return {
        body: { access_token: issueToken('shop', { cpf: person.doc_number }, seconds) },
      };
    },
  },
  {
    method: 'GET',
    path: '/dorvi/shop',
    handle({ query }, world) {
      const check = checkToken('shop', query.get('token') ?? undefined);
      // A valid token isn't enough, since its CPF must also be registered in this world.
      const customer =
        'claims' in check ? customersOf(world).get(String(check.claims.cpf)) : undefined;
      if (!customer) {
        return {
          ...page('Dorvi', '<h1>Entre para comprar</h1><p>Seu acesso não é mais válido.</p>'),
          status: 401,
        };
      }
      // The first card is the customer's own and is shown as "Você", the others under their names.
      // Of a card `1234567890` the page shows `7890`.
      const [, ...family] = customer.cards;
      return page(
        'Dorvi',
        `<h1>Olá, ${escapeHtml(customer.name)}</h1>
<p>Os descontos dos cartões da sua família já estão valendo:</p>
<ul>
${[{ name: 'Você', card: customer.cards[0]?.card ?? '' }, ...family]
  .map(({ name, card }) => `<li>${escapeHtml(name)}, final ${escapeHtml(card.slice(-4))}</li>`)
  .join('\n')}
</ul>
<h4>Mais procurados</h4>
${products.map(([name, price]) => `<p>${name}<br><strong>${price}</strong></p>`).join('\n')}`,
      );
    },
  },
];

/**
 * The routes above can use this list because their handler reads it when a request comes, after
 * the module has loaded.
 */
const products = [
  ['Protetor solar FPS 50, 200 ml', 'R$ 54,90'],
  ['Vitamina C, 30 comprimidos', 'R$ 18,75'],
  ['Termômetro digital', 'R$ 21,30'],
];

interface Customer {
  name: string;
  /** The cards of the family, the customer's own first. */
  cards: { name: string; card: string }[];
}

/** The registered customers by CPF. */
const customersOf = worldData(() => new Map<string, Customer>());

/**
 * `l_name` may be empty but not missing, `birthday` may be null but not missing, and `email` may
 * be missing but not empty. Fields that aren't listed are refused, also inside `identify` and its
 * memberships.
 */
const registration = strict({
  f_name: string().required(),
  l_name: string().defined(),
  phone: string()
    .matches(/^\d{11}$/)
    .required(),
  email: string().min(1),
  gender: string().oneOf(['feminine', 'masculine', 'not_to_say']).required(),
  birthday: string().nullable().defined(),
  doc_number: string()
    .matches(/^\d{11}$/)
    .required(),
  identify: strict({
    id: string().required(),
    card_number: string().required(),
    memberships: array().of(
      strict({ name: string().required(), card_number: string().required() }).required(),
    ),
  }).required(),
});

function registrationIn(request: Request): InferType<typeof registration> {
  try {
    // `strict` keeps the validator from converting values, so a phone sent as a number is an
    // error. `abortEarly: false` collects all errors for one answer.
    return registration.validateSync(jsonBody(request), { strict: true, abortEarly: false });
  } catch (failure) {
    if (!(failure instanceof ValidationError)) throw failure;
    throw refused(422, 'fields', failure.errors.join('; '));
  }
}

/**
 * Expects base64 of a text encrypted with the public key that belongs to `privateKey`. Padding and
 * hash have to be the same as in the encryption, or decrypting throws.
 */
function decrypted(text: string): string {
  const options = {
    key: privateKey,
    padding: constants.RSA_PKCS1_OAEP_PADDING,
    oaepHash: 'sha256',
  };
  try {
    return privateDecrypt(options, Buffer.from(text, 'base64')).toString('utf8');
  } catch {
    throw refused(422, 'card_number');
  }
}

/**
 * Without a `message`, the code serves as the message too.
 */
const refused = (status: number, code: string, message = code): HttpError =>
  new HttpError(status, message, { errors: [{ code, message }] });
