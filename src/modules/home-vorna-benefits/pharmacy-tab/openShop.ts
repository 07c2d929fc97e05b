import type { Beneficiary } from '@/services/beneficiary';
import { settings } from '@/settings';
import { isEmailValid, pickBestPhone } from './contact';
import { PharmacyFailure, type Registration, registerPharmacy } from './exchange';
import { type Cards, type GetCard, gather, gatherActive } from './gatherCards';

/** Used if the person has no phone number that the pharmacy accepts. */
const DEFAULT_PHONE = '11999999999';

interface Visit {
  beneficiary: Beneficiary;
  getCard: GetCard;
  /** Whether the person has signed out meanwhile. Then the person is not registered. */
  hasLeft: () => boolean;
}

/** Registers the family at the pharmacy. Gives the shop's address, with which the person is signed in. */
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

function shopAddress(token: string): string {
  const address = settings.URL_DORVI_FARMACIA_WEBVIEW;
  if (!address) throw new Error('URL da WebView não configurada');
  // A function, because "$" has a special meaning in a replacement text.
  return address.replace('{access_token}', () => token);
}
