/*
 * Builds the benefits wallet of a person from a few balances and fixed tables of sample entries,
 * dated back from today. wallet creates an account for each given benefit and takes from the
 * tables only what fits those accounts. Purchases and requests for the health incentive share one
 * entry type: the first fill the transaction fields, the second the incentive fields, and dateOf
 * reads whichever date is set. The entries are kept newest first, which addIncentiveRequest
 * preserves by putting new ones at the front.
 */
import { daysAgo, daysAhead, nextRenewal } from '../../data/dates';
import { GatewayError } from '../../graphql';
import { type CardBox, cardBox, physicalCardId } from '../cards/data';

// These types match the schema of the business gateway.

export interface Wallet extends CardBox {
  balanceAccountGroup: { id: string; balanceAccountList: BalanceAccount[] };
  /** The entries, the newest first. */
  statements: AccountStatement[];
  accountHolder: { treasuryAccountHolder: { balanceRenewal: string } };
  /** The health incentive of this month. */
  incentive: { usedBalance: number; balanceLimit: number } | null;
}

/**
 * Taken from the keys of `benefits`, so a new row there is at once a valid benefit in the tables
 * and for wallet.
 */
type BenefitType = keyof typeof benefits;

interface BalanceAccount {
  id: string;
  treasuryAccountHolderId: string;
  treasuryAccountId: string;
  productId: string;
  accountHolderId: string;
  /**
   * The name of the benefit, such as MEAL. Entries in the statements carry its number instead.
   */
  benefitType: BenefitType;
  cardId: string;
  status: string;
  createdDate: string;
  balance: number;
  balanceLimit: number;
  /**
   * Filled from `renewalDay`, the same number from which the account holder's renewal is worked
   * out, so the two agree.
   */
  balanceRenewal: number | null;
  label: string;
}

/**
 * An entry is either a card movement or a request for the health incentive. The fields of the
 * other kind are null.
 */
interface AccountStatement {
  merchantName: string | null;
  merchantCategory: string | null;
  description: string;
  reason: string | null;
  balanceLabel: string;
  balanceAccountId: string;
  /**
   * The `code` from `benefits`, so a filter by name has to go through benefitCode first.
   */
  benefitType: number;
  /** Null for requests for the health incentive, which have no value either. */
  transactionDate: string | null;
  /**
   * Below zero for money paid back, which also changes the description of the entry.
   */
  transactionValue: number | null;
  transactionStatus: string | null;
  /** Only requests for the health incentive have this field and the next four. */
  incentiveDate: string | null;
  incentiveExpirationDate: string | null;
  incentiveValue: number | null;
  incentiveStatus: IncentiveStatus | null;
  incentiveFriendlyId: string | null;
  /**
   * The steps of a request, the oldest first. Empty for purchases.
   */
  historic: { createdAt: string; status: string; observation: string }[];
}

/**
 * The first two mean that nothing has been decided, so a sample request with one of them has a
 * single step in its history.
 */
type IncentiveStatus =
  | 'requested'
  | 'in_analysis'
  | 'in_manual_analysis'
  | 'approved'
  | 'partially_approved'
  | 'rejected'
  | 'error'
  | 'expired';

/** The benefits, each with its name and its number in statements. */
const benefits = {
  FOOD: { label: 'Alimentação', code: 1 },
  MEAL: { label: 'Refeição', code: 2 },
  FUEL: { label: 'Combustível', code: 3 },
  AWARD: { label: 'Premiação', code: 4 },
  HOME_OFFICE: { label: 'Home Office', code: 5 },
  FOOD_MEAL: { label: 'Alimentação e Refeição', code: 6 },
  HEALTH: { label: 'Saúde', code: 7 },
  CORPORATIVE: { label: 'Corporativo', code: 8 },
  CHRISTMAS: { label: 'Natal', code: 9 },
  EDUCATION: { label: 'Educação', code: 10 },
  FREE_BALANCE: { label: 'Saldo livre', code: 11 },
  /** A new benefit that the app doesn't know. */
  CULTURE: { label: 'Vale-cultura', code: 12 },
};

/**
 * MEAL gives 2. An unknown name gives undefined, which equals no entry's number, so a filter with
 * it finds nothing. Object.entries sees only the table's own keys, so a name like toString is
 * unknown too.
 */
export const benefitCode = (benefit: string): number | undefined =>
  Object.entries(benefits).find(([name]) => name === benefit)?.[1].code;

const renewalDay = 5;

/** Purchases. All are older than a minute. A negative value is money that was paid back. */
const purchases: [
  BenefitType,
  days: number,
  time: string,
  merchant: string | null,
  category: string | null,
  value: number,
][] = [
  ['FOOD_MEAL', 0, '12:18', 'Restaurante Sabor da Vila', 'Restaurantes', 38.9],
  ['MEAL', 0, '12:04', 'Cantina da Praça', 'Restaurantes', 42.5],
  ['FUEL', 1, '08:05', 'Posto Estrada Nova', 'Postos de combustível', 150],
  ['FOOD', 1, '18:42', 'Mercado Bom Começo', 'Supermercados', 126.47],
  ['HOME_OFFICE', 2, '15:20', 'Papelaria Risco e Traço', 'Papelarias', 64.9],
  ['MEAL', 2, '12:31', 'Restaurante Sabor da Vila', 'Restaurantes', 38.9],
  ['FOOD_MEAL', 3, '18:42', 'Mercado Bom Começo', 'Supermercados', 126.47],
  ['FREE_BALANCE', 4, '20:11', 'Cinema Luz da Rua', 'Lazer', 54],
  ['CORPORATIVE', 4, '06:50', 'Táxi Ponto Central', 'Transporte', 47.3],
  ['MEAL', 5, '13:02', 'Padaria Pão Dourado', 'Padarias', 21.75],
  ['FOOD_MEAL', 6, '09:10', null, null, -21.75],
  ['FOOD_MEAL', 6, '08:55', 'Padaria Pão Dourado', 'Padarias', 21.75],
  ['EDUCATION', 8, '10:00', 'Escola de Idiomas Palavra Viva', 'Cursos', 320],
  ['FOOD', 9, '10:20', 'Hortifruti Folha Verde', 'Hortifrutis', 64.32],
  ['CULTURE', 11, '19:30', 'Livraria Página Solta', 'Livrarias', 39.9],
  ['MEAL', 12, '12:47', 'Restaurante Sabor da Vila', 'Restaurantes', 38.9],
  ['AWARD', 14, '16:25', 'Loja Casa Clara', 'Utilidades domésticas', 189.9],
  ['FUEL', 17, '19:36', 'Posto Estrada Nova', 'Postos de combustível', 120],
  ['FOOD', 24, '17:11', 'Mercado Bom Começo', 'Supermercados', 231.08],
  ['CHRISTMAS', 26, '11:15', 'Empório da Ceia', 'Supermercados', 176.4],
  ['MEAL', 33, '12:09', 'Empório do Quilo', 'Restaurantes', 35.6],
  ['FOOD_MEAL', 38, '12:40', 'Empório do Quilo', 'Restaurantes', 35.6],
  ['FOOD', 47, '09:54', 'Açougue Dois Irmãos', 'Açougues', 88.15],
  ['FOOD_MEAL', 52, '10:05', 'Hortifruti Folha Verde', 'Hortifrutis', 64.32],
];

/** Money that was added to the balance of the health incentive. */
const incentiveCredits: [days: number, value: number, description: string][] = [
  [8, 86.4, 'Credito de incentivo'],
  [19, 40, 'Credito de incentivo'],
  [29, 50, 'Recarga de Saldo'],
];

/** Requests for the health incentive, and what was decided. */
const requests: [
  days: number,
  value: number,
  status: IncentiveStatus,
  store: string,
  answer: string | null,
][] = [
  [1, 22.3, 'requested', 'Farmácia Flor do Campo', null],
  [2, 48.7, 'in_analysis', 'Drogaria Boa Vida', null],
  [5, 71.15, 'in_manual_analysis', 'Drogaria Boa Vida', null],
  [10, 86.4, 'approved', 'Drogaria Boa Vida', null],
  [
    21,
    60,
    'partially_approved',
    'Farmácia Flor do Campo',
    'Um dos itens não faz parte do programa',
  ],
  [
    40,
    32.15,
    'rejected',
    'Farmácia Flor do Campo',
    'A nota fiscal está ilegível. A receita não traz a data',
  ],
  [52, 18.4, 'error', 'Farmácia do Parque', 'O arquivo da receita não pôde ser aberto'],
  [75, 27.9, 'expired', 'Drogaria Boa Vida', 'O prazo para enviar a receita terminou'],
];

/** Creates a wallet with the given benefits, each with its balance and limit. */
export function wallet(
  number: number,
  nameOnCard: string,
  balances: Partial<Record<BenefitType, [balance: number, limit: number]>>,
): Wallet {
  // `number` goes into the ids, so each wallet needs its own to keep them apart.
  const holder = `holder-${number}`;
  // The cast is needed because Object.entries types the keys as plain strings. The accounts keep
  // the order of `balances` and are numbered from 1: wallet 7 with FOOD and MEAL gets balance-7-1
  // and balance-7-2.
  const accounts = (Object.entries(balances) as [BenefitType, [number, number]][]).map(
    ([benefitType, [balance, balanceLimit]], at): BalanceAccount => ({
      id: `balance-${number}-${at + 1}`,
      treasuryAccountHolderId: `treasury-holder-${number}`,
      treasuryAccountId: `treasury-${number}`,
      productId: `product-${benefitType.toLowerCase()}`,
      accountHolderId: holder,
      benefitType,
      cardId: physicalCardId(number),
      status: 'ACTIVE',
      createdDate: daysAgo(400),
      balance,
      balanceLimit,
      balanceRenewal: renewalDay,
      label: benefits[benefitType].label,
    }),
  );

  // Without a HEALTH account the wallet has no incentive entries and its `incentive` is null.
  const health = accounts.find(({ benefitType }) => benefitType === 'HEALTH');
  // The purchases, requests and credits come from separate tables, so they are sorted together by
  // date. The used part of the incentive is the limit minus the balance: a limit of 200 with 150
  // left gives 50.
  return {
    balanceAccountGroup: { id: `group-${number}`, balanceAccountList: accounts },
    statements: [
      ...purchases.flatMap(([benefitType, days, time, merchant, category, value]) => {
        const account = accounts.find((item) => item.benefitType === benefitType);
        // A purchase with a benefit that the person doesn't have is left out, so one table serves
        // all wallets.
        return account ? [purchase(account, daysAgo(days, time), merchant, category, value)] : [];
      }),
      ...(health ? incentiveEntries(health) : []),
    ].sort((a, b) => dateOf(b) - dateOf(a)),
    ...cardBox(number, nameOnCard),
    accountHolder: { treasuryAccountHolder: { balanceRenewal: nextRenewal(renewalDay) } },
    incentive: health
      ? {
          usedBalance: health.balanceLimit - health.balance,
          balanceLimit: health.balanceLimit,
        }
      : null,
  };
}

/** Adds a new request for the health incentive, which is in analysis. */
export function addIncentiveRequest(
  wallet: Wallet,
  store: string,
  value: number | null,
): AccountStatement {
  const account = wallet.balanceAccountGroup.balanceAccountList.find(
    ({ benefitType }) => benefitType === 'HEALTH',
  );
  // Only a wallet with a HEALTH account can take requests, and the entry needs that account for
  // its ids and label.
  if (!account) throw new GatewayError('No health incentive', { statusCode: 403 });
  // Taken once, so that the entry and its first step have exactly the same time.
  const date = new Date().toISOString();
  // The negative position keeps the friendly ids apart. The samples use positions 0 to 7, which
  // give 90 down to 83. A wallet with 11 entries gives 90 + 11 = 101, and the next request 102,
  // because the list has grown. The fields after the spread replace the sample's date, value and
  // history; a null value is passed as 0 and then restored.
  const entry: AccountStatement = {
    ...incentive(account, -wallet.statements.length, 0, value ?? 0, 'in_analysis', store, null),
    incentiveValue: value,
    incentiveDate: date,
    historic: [{ createdAt: date, status: 'requested', observation: '' }],
  };
  // The entry is dated now, so the front is its place and no new sort is needed.
  wallet.statements.unshift(entry);
  // This is the same object that the wallet holds, so a change to it shows in the statements.
  return entry;
}

/** A wallet whose physical card has just arrived by post and is not active yet. */
export const withNewCard = (wallet: Wallet): Wallet => ({
  ...wallet,
  statements: [],
  cards: wallet.cards.map((card) =>
    card.issuanceType === 'EMBOSSED_CARD' ? { ...card, status: 'blocked', hasPin: false } : card,
  ),
});

/**
 * Makes a card movement, and is also the base for credits and requests, which override what
 * differs. The sign of the value picks the description, so -21.75 becomes a refund.
 */
const purchase = (
  account: BalanceAccount,
  date: string,
  merchantName: string | null,
  merchantCategory: string | null,
  transactionValue: number,
): AccountStatement => ({
  merchantName,
  merchantCategory,
  description: transactionValue < 0 ? 'Estorno de compra' : 'Compra com cartão',
  reason: null,
  balanceLabel: account.label,
  balanceAccountId: account.id,
  benefitType: benefits[account.benefitType].code,
  transactionDate: date,
  transactionValue,
  transactionStatus: 'APPROVED',
  incentiveDate: null,
  incentiveExpirationDate: null,
  incentiveValue: null,
  incentiveStatus: null,
  incentiveFriendlyId: null,
  historic: [],
});

/** The time of an entry in milliseconds. */
export const dateOf = ({ transactionDate, incentiveDate }: AccountStatement): number =>
  Date.parse(transactionDate ?? incentiveDate ?? '');

/**
 * The position in `requests` becomes part of the friendly id, so moving a row changes the ids.
 * Credits are card movements without a merchant and with their own description.
 */
const incentiveEntries = (account: BalanceAccount): AccountStatement[] => [
  ...requests.map((request, position) => incentive(account, position, ...request)),
  ...incentiveCredits.map(([days, value, description]) => ({
    ...purchase(account, daysAgo(days, '07:00'), null, null, value),
    description,
  })),
];

/**
 * Turns a row of `requests` into an entry. The parameters after `position` follow the order of the
 * row, because incentiveEntries spreads it into the call.
 */
function incentive(
  account: BalanceAccount,
  position: number,
  days: number,
  value: number,
  incentiveStatus: IncentiveStatus,
  store: string,
  answer: string | null,
): AccountStatement {
  const date = daysAgo(days, '10:30');
  // The transaction fields are set back to null, so that dateOf uses the incentive date. A request
  // expires 60 days after it was made: one from 10 days ago has 50 left, and one from 75 days ago
  // gives -15, which fits its status. The friendly id joins the digits of the account id with four
  // more, so balance-7-3 at position 0 gives 730090. A decision is dated one day after the
  // request.
  return {
    ...purchase(account, date, store, 'Farmácias', value),
    description: answer ?? 'Solicitação de incentivo',
    transactionDate: null,
    transactionValue: null,
    transactionStatus: null,
    incentiveDate: date,
    incentiveExpirationDate: daysAhead(60 - days),
    incentiveValue: value,
    incentiveStatus,
    incentiveFriendlyId: `${account.id.replace(/\D/g, '')}${String(90 - position).padStart(4, '0')}`,
    historic: [
      { createdAt: date, status: 'requested', observation: 'Recebemos a sua solicitação' },
      ...(['requested', 'in_analysis'].includes(incentiveStatus)
        ? []
        : [
            {
              createdAt: daysAgo(days - 1, '16:00'),
              status: incentiveStatus,
              observation: answer ?? 'O valor foi creditado no seu saldo',
            },
          ]),
    ],
  };
}
