/*
 * Shows and changes the cards in the signed-in person's wallet. Each field gets the wallet from
 * `walletOf` and works on its card objects directly. A card token made here leads to `cardPage`,
 * which is served as this domain's route. The steering control sets statuses from outside, by CPF
 * and card id.
 */
import { string } from 'yup';
import { type Fields, GatewayError } from '../../graphql';
import { HttpError } from '../../router';
import { digits } from '../../services/accounts';
import { control, strict, texts } from '../../steering';
import { issueToken } from '../../tokens';
import type { Domain } from '../domain';
import { walletOf } from '../wallet/walletOf';
import { cardPage } from './cardPage';
import { type CardBox, virtualCard, type WalletCard } from './data';

/** The wallet cards of the signed-in person. */
const fields: Fields = {
  VornaWallet_retrieveCard(_: unknown, context) {
    const card = physicalCard(walletOf(context));
    // The status is put in capitals on a copy, so the stored one stays in small letters, as the
    // card list gives it.
    return { ...card, status: card.status.toUpperCase() };
  },

  VornaWallet_cardsByAccountHolder: (_: unknown, context) => walletOf(context).cards,

  VornaWallet_cardDetails: ({ id }: { id: string }, context) => findCard(walletOf(context), id),

  VornaWallet_updateCardStatus(
    { input }: { input: { newStatus?: string | null; id?: string | null } },
    context,
  ) {
    const wallet = walletOf(context);
    // Without an id the physical card is meant. An unknown id is refused before the status is
    // checked.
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
    // The PIN is stored apart from the card, which only tells by `hasPin` that there is one.
    wallet.pins[card.id] = pin;
    card.hasPin = true;
    return true;
  },

  VornaWallet_createCardToken(_: unknown, context) {
    const { cards } = walletOf(context);
    // The virtual card is made from the physical one on the first request and added to the wallet.
    // Later requests find it there, so its id stays the same. A wallet without a physical card
    // gets "Card not found".
    let card = cards.find(({ issuanceType }) => issuanceType === 'VIRTUAL_CARD');
    if (!card) {
      card = virtualCard(physicalCard(walletOf(context)));
      cards.push(card);
    }
    return {
      token: issueToken('card', { card: card.id }, 300),
      cardId: card.id,
      status: card.status,
    };
  },
};

export const cards: Domain = {
  fields,
  routes: [cardPage],
  steering: [
    control(
      'cards',
      strict({ cpf: string().required(), statuses: texts().required() }),
      ({ cpf, statuses }, { people }) => {
        const wallet = people.find((person) => person.cpf === digits(cpf))?.wallet;
        // Any text is accepted as a status, also those that `VornaWallet_updateCardStatus`
        // refuses. For an unknown CPF there is no wallet, so the first entry fails like an unknown
        // card.
        for (const [id, status] of Object.entries(statuses)) {
          const card = wallet?.cards.find((one) => one.id === id);
          if (!card) throw new HttpError(400, `${cpf} has no card ${id}`);
          card.status = status;
        }
      },
    ),
  ],
};

/**
 * Gives the wallet's own object and not a copy; the callers change the status and `hasPin` through
 * it.
 */
function findCard({ cards }: CardBox, id: string): WalletCard {
  const card = cards.find((item) => item.id === id);
  if (!card) throw new GatewayError('Card not found', { statusCode: 404 });
  return card;
}

/**
 * Throws if there is none, so callers need no check of their own.
 */
function physicalCard({ cards }: CardBox): WalletCard {
  const card = cards.find(({ issuanceType }) => issuanceType === 'EMBOSSED_CARD');
  if (!card) throw new GatewayError('Card not found', { statusCode: 404 });
  return card;
}
