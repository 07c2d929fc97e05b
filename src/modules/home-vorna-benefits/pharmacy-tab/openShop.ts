import type { Beneficiary, FamilyMember } from '@/services/beneficiary';
import { withoutGaps } from '@/services/graphql';
import { settings } from '@/settings';
import { isEmailValid, pickBestPhone } from './contact';
import { encryptForPharmacy } from './encryptForPharmacy';
import {
  createPharmacyToken,
  type Member,
  PharmacyFailure,
  type Registration,
  registerPharmacy,
} from './exchange';

/** For those without a phone that the pharmacy takes. */
const DEFAULT_PHONE = '11999999999';

/** Families with more dependents are asked for side by side. */
const FEW = 5;

type Person = FamilyMember;
type GetCard = (person: Person) => Promise<string | null | undefined>;

interface Visit {
  beneficiary: Beneficiary;
  /** A person's card number, where it isn't the active one. */
  getCard: GetCard;
  /** Whether the person has left the app meanwhile, who is then not to be registered any more. */
  hasLeft: () => boolean;
}

/** Registers the family at the pharmacy, and gives the address at which its shop knows the person. */
export async function openShop({ beneficiary, getCard, hasLeft }: Visit): Promise<string> {
  const enter = async (phone: string, { token, card_number, members }: Cards) => {
    if (hasLeft()) throw new Error('The session has ended');
    const { data } = await registerPharmacy({
      ...personalData(beneficiary),
      phone,
      token,
      card_number,
      members,
    });
    if (!data.access_token) throw new Error('Não foi possível registrar o usuário na farmácia');
    return shopAddress(data.access_token);
  };

  try {
    const phone = pickBestPhone(beneficiary.person?.phones) ?? DEFAULT_PHONE;
    return await enter(phone, await gather(beneficiary, getCard));
  } catch (failure) {
    if (!isPhoneRefused(failure)) throw failure;
    return enter(DEFAULT_PHONE, await gatherActive(beneficiary));
  }
}

const isPhoneRefused = (failure: unknown) =>
  failure instanceof PharmacyFailure &&
  failure.status === 403 &&
  failure.body.errors?.[0]?.code === 'phone';

function personalData({ person }: Beneficiary) {
  const name = person?.name ?? '';
  const [f_name = ''] = name.split(' ', 1);
  const email = person?.emails?.[0]?.email;
  const identity = person?.identity ?? '';
  return {
    f_name,
    l_name: name.slice(f_name.length + 1),
    email: email && isEmailValid(email) ? email : undefined,
    gender: genders[person?.gender ?? ''] ?? 'not_to_say',
    birthday: person?.birth ?? null,
    doc_number: identity,
    id: identity,
  };
}

const genders: Record<string, Registration['gender']> = { FEMALE: 'feminine', MALE: 'masculine' };

type Cards = Pick<Registration, 'token' | 'card_number' | 'members'>;

async function gather(beneficiary: Beneficiary, getCard: GetCard): Promise<Cards> {
  const own = ownCard(beneficiary, getCard);
  const appToken = getToken();
  const dependents = withoutGaps(beneficiary.dependents);
  if (dependents.length <= FEW) {
    const [card_number, token] = await Promise.all([own, appToken]);
    return { card_number, token, members: await membersInTurn(dependents, getCard) };
  }

  const members: Member[] = [];
  const waiting = [...dependents];
  const worker = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      // One dependent's failure leaves only this one out.
      const member = await memberOf(next, getCard).catch(() => undefined);
      if (member) members.push(member);
    }
  };
  const [card_number, token] = await Promise.all([own, appToken, worker(), worker(), worker()]);
  return { card_number, token, members };
}

/** For the second try: with the cards that everybody has already. */
async function gatherActive(beneficiary: Beneficiary): Promise<Cards> {
  const card_number = await ownCard(beneficiary, activeCard);
  const token = await getToken();
  const members = await membersInTurn(withoutGaps(beneficiary.dependents), activeCard);
  return { card_number, token, members };
}

async function membersInTurn(dependents: Person[], getCard: GetCard): Promise<Member[]> {
  const members: Member[] = [];
  for (const dependent of dependents) {
    const member = await memberOf(dependent, getCard);
    if (member) members.push(member);
  }
  return members;
}

/** Nothing for somebody without a card. */
async function memberOf(person: Person, getCard: GetCard): Promise<Member | undefined> {
  const card_number = await encryptedCard(person, getCard);
  return card_number ? { name: person.person?.name, card_number } : undefined;
}

async function ownCard(beneficiary: Beneficiary, getCard: GetCard): Promise<string> {
  const card = await encryptedCard(beneficiary, getCard);
  if (!card) throw new Error('Não foi possível obter o cartão');
  return card;
}

async function encryptedCard(person: Person, getCard: GetCard): Promise<string | undefined> {
  const number = (await getCard(person)) || (await activeCard(person));
  return number ? encryptForPharmacy(number, settings.PUBLIC_RSA) : undefined;
}

const activeCard: GetCard = async (person) => person.activeCard?.number;

async function getToken(): Promise<string> {
  const { data } = await createPharmacyToken();
  if (!data.access_token) throw new Error('Não foi possível gerar o token da farmácia');
  return data.access_token;
}

function shopAddress(token: string): string {
  const address = settings.URL_DORVI_FARMACIA_WEBVIEW;
  if (!address) throw new Error('URL da WebView não configurada');
  // By a function, since a text could hold signs that mean something here.
  return address.replace('{access_token}', () => token);
}
