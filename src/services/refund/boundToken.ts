import type { ApolloClient } from '@apollo/client';
import type { ResultOf, VariablesOf } from '@/services/graphql/schemas';
import { watchRequests } from '@/services/session-reset';
import { getItem, setItem } from '@/services/storage';
import { MUTATION_BIND_TOKEN } from './documents';

type Binding = ResultOf<typeof MUTATION_BIND_TOKEN>['Refund_bindCurrentTokenToCard'];
export type BindingOptions = { variables: VariablesOf<typeof MUTATION_BIND_TOKEN> };

/** The gateway's answer for a card, and until when the phone may use it. */
export type BoundRefundToken = NonNullable<Partial<Binding>> & {
  tokenValidUntil: string;
  /** The card and session that are bound. The binding is not valid for others. */
  subject?: string;
};

const KEY = 'refundBindedToken';
const HOUR = 60 * 60 * 1000;

/** Whether the phone has a valid binding of the session to the card. */
export const isSessionBound = async (cardNumber: string) =>
  (await readBoundToken(await subjectOf(cardNumber))) !== undefined;

type Bound = { readonly token: BoundRefundToken; readonly isStored: boolean };

let running: { readonly cardNumber: string; readonly bound: Promise<Bound> } | undefined;

/**
 * Gives the stored binding or binds the session to the card. A second call during a request gets the same
 * promise, with `isShared`: only the first caller has to report a failure.
 */
export function bindSession(client: ApolloClient, options: BindingOptions) {
  const { cardNumber } = options.variables;
  if (running?.cardNumber === cardNumber) return { bound: running.bound, isShared: true };
  const own = { cardNumber, bound: takeOrBind(client, options) };
  running = own;
  const end = () => {
    if (running === own) running = undefined;
  };
  own.bound.then(end, end);
  return { bound: own.bound, isShared: false };
}

/**
 * Binds the session again if the binding has expired, because filling in a request may take longer than a
 * binding lasts. If that fails, the gateway refuses the next request, whose caller shows the error. Throws
 * only if the person has signed out meanwhile, so that no further request is sent.
 */
export async function renewBinding(client: ApolloClient, cardNumber: string): Promise<void> {
  const hasLeft = watchRequests();
  await bindSession(client, { variables: { cardNumber } }).bound.catch(nothing);
  if (hasLeft()) throw new Error('The session has ended');
}

const nothing = () => undefined;

async function takeOrBind(client: ApolloClient, options: BindingOptions): Promise<Bound> {
  const subject = await subjectOf(options.variables.cardNumber);
  const stored = await readBoundToken(subject);
  if (stored) return { token: stored, isStored: true };

  const { data, error } = await client.mutate({
    mutation: MUTATION_BIND_TOKEN,
    ...options,
    context: { needsAllFields: true },
    errorPolicy: 'all',
  });
  const binding = data?.Refund_bindCurrentTokenToCard;
  // The other fields are not used, so they may fail.
  if (error && !binding?.accessToken) throw error;
  const tokenValidUntil = new Date(Date.now() + HOUR).toISOString();
  const token = { ...binding, tokenValidUntil, subject };
  setItem(KEY, JSON.stringify(token)).catch(() => undefined);
  return { token, isStored: false };
}

async function readBoundToken(subject: string): Promise<BoundRefundToken | undefined> {
  try {
    const stored: Partial<BoundRefundToken> = JSON.parse((await getItem(KEY)) ?? '{}') ?? {};
    const { tokenValidUntil = '' } = stored;
    const left = Date.parse(tokenValidUntil) - Date.now();
    // More than an hour is left if the phone's clock was ahead and has been put right.
    const isValid = left > 0 && left <= HOUR && stored.subject === subject;
    return isValid ? { ...stored, tokenValidUntil } : undefined;
  } catch {
    return undefined;
  }
}

/** Identifies the binding: the card's number and the signature of the session's token. */
const subjectOf = async (cardNumber: string) =>
  `${cardNumber} ${(await getItem('token'))?.split('.').at(-1)}`;
