import { type Fields, GatewayError } from '../../graphql';
import { issueToken } from '../../tokens';
import type { Domain } from '../domain';
import { walletOf } from '../wallet/walletOf';
import type { CardBox, WalletCard } from './data';

/** The wallet cards of the signed-in person. */
const fields: Fields = {
  VornaWallet_retrieveCard: (_: unknown, context) => physicalCard(walletOf(context)),

  VornaWallet_cardsByAccountHolder: (_: unknown, context) => walletOf(context).cards,

  VornaWallet_cardDetails: ({ id }: { id: string }, context) => findCard(walletOf(context), id),

  VornaWallet_updateCardStatus(
    { input }: { input: { newStatus?: string | null; id?: string | null } },
    context,
  ) {
    const wallet = walletOf(context);
    const card = input.id ? findCard(wallet, input.id) : physicalCard(wallet);
    if (input.newStatus !== 'ACTIVE' && input.newStatus !== 'BLOCKED') {
      throw new GatewayError('newStatus must be ACTIVE or BLOCKED', { statusCode: 400 });
    }
    card.status = input.newStatus === 'ACTIVE' ? 'active' : 'blocked';
    return { status: input.newStatus };
  },

  VornaWallet_resetPin({ pin, cardId }: { pin: string; cardId: string }, context) {
    const wallet = walletOf(context);
    const card = findCard(wallet, cardId);
    if (!/^\d{4}$/.test(pin)) throw new GatewayError('pin must have 4 digits', { statusCode: 400 });
    wallet.pins[card.id] = pin;
    card.hasPin = true;
    return true;
  },

  VornaWallet_createCardToken(_: unknown, context) {
    const { cards } = walletOf(context);
    const card = cards.find(({ issuanceType }) => issuanceType === 'VIRTUAL_CARD');
    if (!card) throw new GatewayError('Card not found', { statusCode: 404 });
    return {
      token: issueToken('card', { card: card.id }, 300),
      cardId: card.id,
      status: card.status,
    };
  },
};

export const cards: Domain = { fields };

function findCard({ cards }: CardBox, id: string): WalletCard {
  const card = cards.find((item) => item.id === id);
  if (!card) throw new GatewayError('Card not found', { statusCode: 404 });
  return card;
}

function physicalCard({ cards }: CardBox): WalletCard {
  const card = cards.find(({ issuanceType }) => issuanceType === 'EMBOSSED_CARD');
  if (!card) throw new GatewayError('Card not found', { statusCode: 404 });
  return card;
}
