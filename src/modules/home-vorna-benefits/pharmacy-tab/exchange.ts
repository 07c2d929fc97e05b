import { logEvent } from '@/services/analytics';
import { inTime } from '@/services/timing';
import { settings } from '@/settings';

export const PARTNER = { partner_id: 'dorvi-farmácia' };

/** The error for a request that the pharmacy has refused. */
export class PharmacyFailure extends Error {
  constructor(
    readonly status: number,
    readonly body: { errors?: { code?: string }[] },
  ) {
    super(`The pharmacy has answered ${status}`);
  }
}

type Answer = { status: number; data: { access_token?: string } };

/** Gets the token for the app's own requests to the pharmacy. */
export const createPharmacyToken = () =>
  exchange(settings.URL_DORVI_FARMACIA_TOKEN, {
    body: {
      client_id: settings.DORVI_FARMACIA_CLIENT_ID,
      client_secret: settings.DORVI_FARMACIA_CLIENT_SECRET,
    },
    success: 'partner_app_token_ok',
    failure: 'partner_app_token_error',
    stage: 'APP_TOKEN',
  });

/** A dependent, with an encrypted card number. */
export type Member = { name?: string | null; card_number?: string };

export interface Registration {
  f_name: string;
  l_name: string;
  phone: string;
  email?: string;
  gender: 'feminine' | 'masculine' | 'not_to_say';
  birthday: string | null;
  doc_number: string;
  id: string;
  /** The token of the app. */
  token: string;
  /** The encrypted card number. */
  card_number: string;
  members: Member[];
}

/** Registers a person at the pharmacy with the family's cards. The answer has the person's token. */
export const registerPharmacy = ({
  f_name,
  l_name,
  phone,
  email,
  gender,
  birthday,
  doc_number,
  id,
  token,
  card_number,
  members,
}: Registration) =>
  exchange(settings.URL_DORVI_FARMACIA_REGISTER, {
    token,
    body: {
      f_name,
      l_name,
      phone,
      ...(email && { email }),
      gender,
      birthday,
      doc_number,
      identify: {
        id,
        card_number,
        ...(members.length > 0 && {
          memberships: members.filter((member) => member.name && member.card_number),
        }),
      },
    },
    success: 'partner_register_ok',
    failure: 'partner_register_error',
    stage: 'REGISTER',
  });

interface Exchange {
  token?: string;
  body: object;
  /** The names of the events that are logged after a success or a failure. */
  success: string;
  failure: string;
  stage: string;
}

async function exchange(url: string, { token, body, success, failure, stage }: Exchange) {
  const start = Date.now();
  try {
    const answer = await post(url, body, token);
    logEvent(success, { ...PARTNER, elapsed_ms: Date.now() - start });
    return answer;
  } catch (reason) {
    const status = reason instanceof PharmacyFailure ? reason.status : undefined;
    logEvent(failure, { ...PARTNER, ...(status && { error_code: status }), stage });
    throw reason;
  }
}

const post = (url: string, body: object, token?: string): Promise<Answer> =>
  inTime(async (signal) => {
    const answer = await fetch(url, {
      method: 'POST',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        ...(token && { Authorization: `Bearer ${token}` }),
      },
      body: JSON.stringify(body),
      signal,
    });
    const data = await answer.json().catch(() => undefined);
    if (!answer.ok) throw new PharmacyFailure(answer.status, data ?? {});
    return { status: answer.status, data: data ?? {} };
  });
