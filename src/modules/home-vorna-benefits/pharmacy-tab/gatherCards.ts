import type { Beneficiary, FamilyMember } from '@/services/beneficiary';
import { withoutGaps } from '@/services/graphql';
import { settings } from '@/settings';
import { encryptForPharmacy } from './encryptForPharmacy';
import { createPharmacyToken, type Member, type Registration } from './exchange';

/** Up to this number of dependents, their cards are requested one by one. For more, three at a time. */
const FEW = 5;

/** Gives the card number to use for a person, or undefined for the number of the active card. */
export type GetCard = (person: FamilyMember) => Promise<string | null | undefined>;

/** The family's cards for the pharmacy, and the token of the request. */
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
      // If a dependent's card fails, only this dependent is left out.
      const member = await memberOf(next, getCard).catch(() => undefined);
      if (member) members.push(member);
    }
  };
  const [card_number, token] = await Promise.all([own, appToken, worker(), worker(), worker()]);
  return { card_number, token, members };
}

/** The cards for the second attempt: the active ones, which need no request. */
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

/** Gives undefined for a person without a card. */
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
