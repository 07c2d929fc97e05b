import { type Context, GatewayError } from '../../graphql';
import { signedIn } from '../../services/accounts';
import type { Wallet } from './data';

/** The benefits wallet of the signed-in person. Fails if the person has none. */
export function walletOf({ world, claims }: Context): Wallet {
  const { wallet } = signedIn(world, claims);
  if (!wallet) throw new GatewayError('Account holder not found', { statusCode: 404 });
  return wallet;
}
