import type { ResultOf } from '@/services/graphql/schemas';
import { getItem, setItem } from '@/services/storage';
import type { MUTATION_BIND_TOKEN } from './documents';

type Binding = ResultOf<typeof MUTATION_BIND_TOKEN>['Refund_bindCurrentTokenToCard'];

/** What the gateway gave for the card, and until when it counts on this phone. */
export type BoundRefundToken = NonNullable<Partial<Binding>> & { tokenValidUntil: string };

const KEY = 'refundBindedToken';
const HOUR = 60 * 60 * 1000;

/** The binding at hand, unless its hour is over. */
export async function readBoundToken(): Promise<BoundRefundToken | undefined> {
  try {
    const stored: Partial<BoundRefundToken> = JSON.parse((await getItem(KEY)) ?? '{}') ?? {};
    const { tokenValidUntil = '' } = stored;
    return Date.now() < Date.parse(tokenValidUntil) ? { ...stored, tokenValidUntil } : undefined;
  } catch {
    return undefined;
  }
}

export function keepBoundToken(binding: Binding | undefined): BoundRefundToken {
  const bound = { ...binding, tokenValidUntil: new Date(Date.now() + HOUR).toISOString() };
  setItem(KEY, JSON.stringify(bound)).catch(() => undefined);
  return bound;
}
