import { type Context, type Fields, GatewayError } from '../../graphql';
import { signedIn } from '../../services/accounts';
import { issueToken } from '../../tokens';
import type { Domain } from '../domain';
import type { Wallet, WalletCard } from './data';

interface StatementsInput {
  startPeriod: string;
  endPeriod: string;
  limit?: number | null;
  page?: number | null;
  benefitType?: string | null;
  balanceId?: string | null;
}

/** The benefits wallet of the signed-in person. */
const fields: Fields = {
  VornaWallet_balanceAccountGroups: (_: unknown, context) => walletOf(context).balanceAccountGroup,

  VornaWallet_accountStatements({ input }: { input?: StatementsInput | null }, context) {
    const { statements } = walletOf(context);
    if (!input) return statements;
    const from = moment(input.startPeriod) ?? Number.NEGATIVE_INFINITY;
    const to = moment(input.endPeriod) ?? Number.POSITIVE_INFINITY;
    const chosen = statements.filter((entry) => {
      const date = Date.parse(entry.transactionDate);
      return (
        date >= from &&
        date <= to &&
        (!input.benefitType || entry.benefitType === input.benefitType) &&
        (!input.balanceId || entry.balanceAccountId === input.balanceId)
      );
    });
    const limit = input.limit ?? 100;
    const start = (Math.max(input.page ?? 1, 1) - 1) * limit;
    return chosen.slice(start, start + limit);
  },

  VornaWallet_retrieveCard: (_: unknown, context) => physicalCard(walletOf(context)),

  VornaWallet_cardsByAccountHolder: (_: unknown, context) => walletOf(context).cards,

  VornaWallet_cardDetails: ({ id }: { id: string }, context) => findCard(walletOf(context), id),

  VornaWallet_accountHolderDetails({ document }: { document: string }, context) {
    if (document !== signedIn(context.world, context.claims).cpf) {
      throw new GatewayError('Forbidden resource', { statusCode: 403 });
    }
    return walletOf(context).accountHolder;
  },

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

  VornaWallet_preRegister: () => created(),
  VornaWallet_updateGiftCardRequestUserDataByCardId: () => created(),
  VornaWallet_findPreRegisterByEmail: () => null,
  VornaWallet_giftCardRequests: () => ({ items: [] }),
};

export const wallet: Domain = { fields };

function walletOf({ world, claims }: Context): Wallet {
  const { wallet } = signedIn(world, claims);
  if (!wallet) throw new GatewayError('Account holder not found', { statusCode: 404 });
  return wallet;
}

function findCard({ cards }: Wallet, id: string): WalletCard {
  const card = cards.find((item) => item.id === id);
  if (!card) throw new GatewayError('Card not found', { statusCode: 404 });
  return card;
}

function physicalCard({ cards }: Wallet): WalletCard {
  const card = cards.find(({ issuanceType }) => issuanceType === 'EMBOSSED_CARD');
  if (!card) throw new GatewayError('Card not found', { statusCode: 404 });
  return card;
}

/** An empty text sets no limit. */
function moment(text: string): number | undefined {
  if (text === '') return undefined;
  const time = Date.parse(text);
  if (Number.isNaN(time)) throw new GatewayError(`Invalid date: ${text}`, { statusCode: 400 });
  return time;
}

const created = () => ({ id: String(Date.now()), createdAt: new Date().toISOString() });
