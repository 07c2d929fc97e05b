/*
 * Answers the refund queries and changes from the state that refundsOf keeps for the world. A
 * session first binds itself to one of its cards, because the fields in whenBound refuse to answer
 * until it has. Those that touch personal data then check ownership as well: requests by the
 * holder's CPF, accounts by the holder's own profiles. The addresses of documents can be
 * registered only for a refund that already exists.
 */
import { storedFile } from '../../firebase';
import { type Context, type Fields, GatewayError } from '../../graphql';
import { digits, profileOfCard, signedIn } from '../../services/accounts';
import { issueToken } from '../../tokens';
import { withFamily } from '../beneficiaries';
import type { Domain } from '../domain';
import { localDay } from '../statement';
import { type PaymentAccount, refundsOf, requestReasons } from './data';
import { type AccountInput, acceptRequest, type RequestInput, readAccount } from './input';
import { documentRoute } from './pictures';
import { banks, cities, pharmacies, states } from './places';

/**
 * In seconds, so one hour. The binding multiplies it by 1000, because Date.now counts
 * milliseconds.
 */
const lifetime = 60 * 60;

interface UrlsInput {
  card: string;
  refundId: string;
  prescriptionsUrls: string[];
  purchaseUrls: string[];
}

/** Fields that only a session that is bound to a card may ask. */
const whenBound: Fields = {
  Refund_refundRequests({ filters }: { filters?: Filters | null }, context) {
    const { since, until } = filters ?? {};
    return ownRequests(context).filter(({ requestTimestamp }) => {
      // Both limits are inclusive and compared as text, so they must have the same format as the
      // day that localDay returns.
      const day = localDay(requestTimestamp);
      return (!since || day >= since) && (!until || day <= until);
    });
  },

  // An unknown id and a request of somebody else both give null.
  Refund_refundRequest: ({ id }: { id: string }, context) =>
    ownRequests(context).find((request) => request.id === id) ?? null,

  Refund_termsOfAccept({ id }: { id: string }, context) {
    // Called only because it throws for a profile of somebody else. The text is the same for
    // everyone.
    ownProfile(context, id);
    return { ConteudoHtml: terms };
  },

  Refund_reasons({ customer, cardNumber }: { customer: string; cardNumber: string }, context) {
    // The customer and the card must belong to the same profile. A person with two employers
    // cannot combine the one with the card of the other.
    const isOwn = signedIn(context.world, context.claims).profiles.some(
      ({ companyProfile, beneficiary }) =>
        companyProfile === customer && beneficiary.activeCard?.number === cardNumber,
    );
    if (!isOwn) throw forbidden();
    return requestReasons;
  },

  Refund_establishmentsByDocument: ({ cnpj }: { cnpj: string }) =>
    pharmacies.filter(({ document }) => document.code === digits(cnpj)),

  Refund_states: () => states,

  Refund_cities: ({ stateAbbrev }: { stateAbbrev?: string | null }) =>
    cities.filter((city) => !stateAbbrev || city.stateAbbrev === stateAbbrev),

  /** Every number with four or more digits belongs to a prescriber. Those that end in 00 are suspended. */
  Refund_prescriber(asked: { enrollment: string; fu: string; council: string }) {
    if (!/^\d{4,}$/.test(asked.enrollment) || !states.some(({ abbrev }) => abbrev === asked.fu)) {
      throw new GatewayError('Prescriber not found', { statusCode: 404 });
    }
    // The remainder makes the answer repeatable: 1234 % 3 is 1, so that number has the second name
    // each time.
    const name = prescribers[Number(asked.enrollment) % prescribers.length];
    const status = asked.enrollment.endsWith('00') ? 'SUSPENDED' : 'VALIDATED';
    return { ...asked, id: `${asked.fu}${asked.enrollment}`, name, status };
  },

  Refund_banks: () => banks,

  Refund_paymentAccount({ beneficiaryId }: { beneficiaryId: string }, context) {
    ownProfile(context, beneficiaryId);
    return refundsOf(context.world).accounts.get(beneficiaryId) ?? null;
  },

  Refund_updatePaymentAccount(
    { beneficiary, bankAccount }: { beneficiary: string; bankAccount: AccountInput },
    context,
  ): PaymentAccount {
    ownProfile(context, beneficiary);
    const { accounts } = refundsOf(context.world);
    const known = accounts.get(beneficiary);
    if (bankAccount.beneficiary !== beneficiary) throw wrong('bankAccount.beneficiary');
    // An id may be left out, but one that is given must be that of the account already stored for
    // this beneficiary.
    if (bankAccount.id && bankAccount.id !== known?.id) throw wrong('bankAccount.id');
    // A change keeps the id. A new account gets one from the size of the map: with one account
    // stored, 1 + 10 gives 8811.
    const account = { id: known?.id ?? `88${accounts.size + 10}`, ...readAccount(bankAccount) };
    accounts.set(beneficiary, account);
    return account;
  },

  Refund_addDocument(
    { source, type }: { source: { url: string; by: string }; type: 'RECEIPT' | 'PRESCRIPTION' },
    { world },
  ) {
    if (source.by !== 'URL') throw wrong('source.by');
    if (!storedFile(world, source.url)) throw wrong('source.url');
    const { documents } = refundsOf(world);
    // Counts up from 91000, which gives new ids as long as no document is removed from the map.
    const id = String(91_000 + documents.size);
    documents.set(id, { url: source.url, type });
    return { id, name: source.url.split('/').at(-1), createdAt: new Date().toISOString(), type };
  },

  Refund_requestRefund: (
    { request, cardNumber }: { request: RequestInput; cardNumber?: string | null },
    context,
  ) => acceptRequest(request, cardNumber, context),

  Refund_registerUrls({ request }: { request: UrlsInput }, context) {
    const refund = ownRequests(context).find(({ id }) => id === request.refundId);
    if (!refund) throw new GatewayError('Refund not found', { statusCode: 404 });
    const { prescriptionsUrls, purchaseUrls, card } = request;
    // The whole family is searched, since the refund may be for a dependent. The card must then be
    // the active one of exactly that person.
    const family = signedIn(context.world, context.claims).profiles.flatMap(withFamily);
    const owner = family.find(({ profile }) => profile.id === refund.beneficiary.id);
    if (owner?.activeCard?.number !== card) throw wrong('card');
    // All addresses are checked before anything is stored, so a refused call leaves the earlier
    // ones as they were.
    for (const url of [...prescriptionsUrls, ...purchaseUrls]) {
      if (!storedFile(context.world, url)) throw wrong('url');
    }
    const urls = { prescription: prescriptionsUrls, purchase: purchaseUrls };
    // Replaces both lists as a whole and does not add to them.
    refundsOf(context.world).urls.set(refund.id, urls);
    return { success: true, message: 'URLs registradas' };
  },

  /** Ignores the card in the request, as the bound session says whose refund it is. */
  Refund_readUrls({ request }: { request: { card: string; refundId: string } }, context) {
    if (!ownRequests(context).some(({ id }) => id === request.refundId)) throw forbidden();
    return refundsOf(context.world).urls.get(request.refundId) ?? null;
  },
};

/**
 * Wraps each field of whenBound in the same check, so a field that is added there is covered
 * without further work. The two fields below stay outside, as they must also work for a session
 * without a card.
 */
const fields: Fields = {
  ...Object.fromEntries(
    Object.entries(whenBound).map(([name, answer]) => [
      name,
      (args: never, context: Context) => {
        // Tested on each call, so a session loses access as soon as its hour is over.
        if (!boundCard(context)) throw forbidden();
        return answer(args, context);
      },
    ]),
  ),

  Refund_screenParameters(_: object, context) {
    const person = signedIn(context.world, context.claims);
    const profile = profileOfCard(person, boundCard(context)) ?? person.profiles[0];
    // The values of the parameters are texts. Only 'true' switches one on, and a missing parameter
    // counts as off.
    const isOn = (name: string) =>
      profile?.company.parameters.some((one) => one.name === name && one.value === 'true') ?? false;
    return {
      requirePaymentAccount: isOn('ReembolsoExigeConta'),
      allowThirdPartyPaymentAccount: isOn('ReembolsoAceitaContaDeTerceiro'),
    };
  },

  Refund_bindCurrentTokenToCard({ card }: { card: string }, { world, claims }) {
    const person = signedIn(world, claims);
    if (!profileOfCard(person, card)) throw forbidden();
    const until = Date.now() + lifetime * 1000;
    // Stored under the id of the token that makes this call. Binding again replaces the card and
    // starts a new hour.
    refundsOf(world).bound.set(String(claims.jti), { card, until });
    return {
      accessToken: issueToken('refund', { identity: person.cpf, card }, lifetime),
      type: 'Bearer',
      expiresIn: lifetime,
    };
  },
};

export const refunds: Domain = { fields, routes: [documentRoute] };

/**
 * An expired binding gives undefined, just like none at all, although its entry stays in the map.
 */
function boundCard({ world, claims }: Context): string | undefined {
  const binding = refundsOf(world).bound.get(String(claims.jti));
  return binding && binding.until > Date.now() ? binding.card : undefined;
}

interface Filters {
  since?: string | null;
  until?: string | null;
}

/**
 * Includes the requests for dependents, and those for other cards than the bound one.
 */
const ownRequests = ({ world, claims }: Context) => {
  const { cpf } = signedIn(world, claims);
  return refundsOf(world).requests.filter(({ owner }) => owner === cpf);
};

/**
 * Accepts the holder's own profiles only. The id of a dependent is refused here.
 */
function ownProfile(context: Context, id: string): void {
  const { profiles } = signedIn(context.world, context.claims);
  if (!profiles.some(({ beneficiary }) => beneficiary.profile.id === id)) throw forbidden();
}

const prescribers = ['LIVIA SAMPAIO', 'OTAVIO REIS', 'MARIA DA CONCEIÇÃO FIGUEIREDO'];

const terms = `
<h2>Termos do pedido de reembolso</h2>
<p>O reembolso vale para medicamentos comprados <b>com recursos próprios</b>, quando a compra com o
cartão do benefício não foi possível.</p>
<ul>
  <li>O pedido é feito em até 365 dias depois da compra.</li>
  <li>O cupom fiscal precisa estar legível, com o CNPJ da farmácia, a data e os produtos.</li>
  <li>Cada receita precisa mostrar o nome e o registro do profissional.</li>
</ul>
${'<p>A equipe analisa cada produto e informa por aqui o valor aprovado e, quando houver, os motivos de uma recusa. Guarde os originais até o fim da análise.</p>'.repeat(3)}
`;

const forbidden = () => new GatewayError('Forbidden resource', { statusCode: 403 });
const wrong = (name: string) => new GatewayError(`${name} is not valid`, { statusCode: 400 });
