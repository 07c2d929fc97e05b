import type { Beneficiary, FamilyMember } from '@/services/beneficiary';
import { withoutGaps } from '@/services/graphql';
import { settings } from '@/settings';
import { encryptForPharmacy } from './encryptForPharmacy';
import { createPharmacyToken, type Member, type Registration } from './exchange';

/** Families with more dependents are asked for side by side. */
const FEW = 5;

/** A person's card number, where it isn't the active one. */
export type GetCard = (person: FamilyMember) => Promise<string | null | undefined>;

/** What the pharmacy is to know of a family, and the token to tell it with. */
export type Cards = Pick<Registration, 'token' | 'card_number' | 'members'>;

export async function gather(beneficiary: Beneficiary, getCard: GetCard): Promise<Cards> {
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
export async function gatherActive(beneficiary: Beneficiary): Promise<Cards> {
  const card_number = await ownCard(beneficiary, activeCard);
  const token = await getToken();
  const members = await membersInTurn(withoutGaps(beneficiary.dependents), activeCard);
  return { card_number, token, members };
}

async function membersInTurn(dependents: FamilyMember[], getCard: GetCard): Promise<Member[]> {
  const members: Member[] = [];
  for (const dependent of dependents) {
    const member = await memberOf(dependent, getCard);
    if (member) members.push(member);
  }
  return members;
}

/** Nothing for somebody without a card. */
async function memberOf(person: FamilyMember, getCard: GetCard): Promise<Member | undefined> {
  const card_number = await encryptedCard(person, getCard);
  return card_number ? { name: person.person?.name, card_number } : undefined;
}

async function ownCard(beneficiary: Beneficiary, getCard: GetCard): Promise<string> {
  const card = await encryptedCard(beneficiary, getCard);
  if (!card) throw new Error('Não foi possível obter o cartão');
  return card;
}

async function encryptedCard(person: FamilyMember, getCard: GetCard): Promise<string | undefined> {
  const number = (await getCard(person)) || (await activeCard(person));
  return number ? encryptForPharmacy(number, settings.PUBLIC_RSA) : undefined;
}

const activeCard: GetCard = async (person) => person.activeCard?.number;

async function getToken(): Promise<string> {
  const { data } = await createPharmacyToken();
  if (!data.access_token) throw new Error('Não foi possível gerar o token da farmácia');
  return data.access_token;
}
