import { type Fields, GatewayError } from '../../graphql';
import { signedIn } from '../../services/accounts';
import { issueToken } from '../../tokens';
import type { Domain } from '../domain';

const lifetime = 60 * 60;

const fields: Fields = {
  Refund_screenParameters: () => ({
    requirePaymentAccount: true,
    allowThirdPartyPaymentAccount: false,
  }),

  Refund_bindCurrentTokenToCard({ card }: { card: string }, { world, claims }) {
    const { cpf, profiles } = signedIn(world, claims);
    const isOwn = profiles.some(({ beneficiary }) => beneficiary.activeCard?.number === card);
    if (!isOwn) throw new GatewayError('Forbidden resource', { statusCode: 403 });
    return {
      accessToken: issueToken('refund', { identity: cpf, card }, lifetime),
      type: 'Bearer',
      expiresIn: lifetime,
    };
  },
};

export const refunds: Domain = { fields };
