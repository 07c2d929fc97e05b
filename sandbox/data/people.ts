/*
 * Builds the complete cast of a sandbox: each person's sign-in data, consents, company profiles
 * and wallet. `people` takes the list of companies, finds each employer in it by id, and combines
 * it with the fixed records of contacts.ts through the profile and wallet builders. `person`
 * supplies the defaults and `account` a plain active account, so that an entry states just what
 * makes its situation special. Nothing is built until `people` is called; only the consent ids are
 * read while the module loads.
 */
import type { PushMessage } from '../../src/platform/push-messaging/types';
import {
  type BeneficiaryProfile,
  dependentProfile,
  holderProfile,
} from '../business/beneficiaries/data';
import { withoutVirtualCard } from '../business/cards/data';
import { type Wallet, wallet, withNewCard } from '../business/wallet/data';
import { sandboxSettings } from '../settings';
import type { Claims } from '../tokens';
import type { Company } from './companies';
import * as who from './contacts';
import { messagesOfEveryKind } from './messages';

/**
 * Starting state of one person. What is missing matters as much as what is there: no `account`
 * means not registered, and no `wallet` differs from a wallet without any benefits.
 */
export interface Person {
  /** Digits. */
  cpf: string;
  name: string;
  email: string;
  /** With the country code. */
  phone: string;
  /** Why this person is here: the situation that developers can look at. */
  situation: string;
  /** Missing if the person has not registered yet. */
  account?: Account;
  /** The ids of the purposes to which the person has agreed at the start. */
  consents: string[];
  /**
   * One entry for each membership, so a person can be a holder in one company and a dependent in
   * another. Empty for an account without any profile.
   */
  profiles: BeneficiaryProfile[];
  /**
   * Independent of the account: a person can have a wallet before registering. Somebody new at a
   * company has a wallet built from `{}`, while people with the pharmacy benefit alone have none.
   */
  wallet?: Wallet;
  /** Whether there is a survey for the person. */
  hasSurvey?: boolean;
  /** Push messages that are sent when the phone is registered for the person's card. */
  messages?: PushMessage[];
}

/**
 * Sign-in state, kept apart from the profiles. Entries with an unusual state spread `account(n)`
 * and then override single fields; the overrides have to come after the spread to take effect.
 */
export interface Account {
  /**
   * A small number of its own, unrelated to the member ids in contacts.ts. Where a person has both
   * an account and a wallet, the same number goes to `wallet`.
   */
  id: number;
  /**
   * Derived from the id, padded to 12 digits: 31 ends in '000000000031'. It stays the same across
   * restarts, and two accounts with the same id would also share it.
   */
  uuid: string;
  password: string;
  /**
   * The people who start as 'BLOCKED' also start with 3 failed attempts. The two fields are set
   * separately, so change them together.
   */
  status: 'ACTIVE' | 'UNCONFIRMED' | 'BLOCKED';
  failedAttempts: number;
  /** A new e-mail address that is not confirmed yet. */
  pendingEmail?: string;
  /** 1 if the person's face has been recognised. */
  facematch: number;
  /** How many seconds a new session lasts. */
  sessionSeconds: number;
  /** Claims that override those of new session tokens. Null removes a claim. */
  claims: Claims;
}

/**
 * Shared by the accounts that `account` creates, so developers can sign in as anybody who is
 * registered.
 */
export const password = 'Senha123';

/**
 * The ids come from the sandbox's settings instead of being repeated here, so consents given at
 * the start carry the same ids as the settings. They are read once, when the module loads, which
 * means that the settings module must be ready by then.
 */
const { ONE_TRUST_TERMS_PURPOSE_ID: terms, ONE_TRUST_FACIAL_PURPOSE_ID: facial } =
  sandboxSettings('');

/** All people of a sandbox, each with their own situation. */
export function people(companies: Company[]): Person[] {
  const employer = (id: string): Company => {
    const found = companies.find((company) => company.id === id);
    // Fails while the list is being built, naming the id, instead of leaving a profile without a
    // company to cause an error later on.
    if (!found) throw new Error(`No company ${id}`);
    return found;
  };

  // Each call makes new person and account objects, but the contact records and
  // `messagesOfEveryKind` are the same module-wide values every time, so don't change those in
  // place. Account numbers must stay unique, as the uuid depends on them. The numbers needn't be
  // consecutive or in order: 31 stands before 9. A new person needs a `Contact`, an unused number
  // and the id of a company in the list.
  return [
    person(who.ana, 'every benefit, two dependents, a year of purchases; all consents given', {
      account: account(1),
      consents: [terms, facial],
      profiles: [holderProfile(employer('1041'), who.ana, [who.miguel, who.sofia])],
      wallet: wallet(1, 'ANA B MOREIRA', {
        FOOD_MEAL: [698.45, 1370],
        FUEL: [130, 400],
        HOME_OFFICE: [85.1, 150],
        HEALTH: [63.6, 150],
        FREE_BALANCE: [246, 300],
      }),
    }),
    person(who.carlos, 'two profiles: holder in one company, dependent in another', {
      account: account(2),
      consents: [terms],
      profiles: [
        holderProfile(employer('1041'), who.carlos),
        dependentProfile(employer('1052'), who.carlosAsDependent, who.renata),
      ],
      wallet: wallet(2, 'CARLOS E NUNES', { FOOD: [518.9, 650], MEAL: [94.25, 720] }),
    }),
    person(who.denise, 'company without access to the app', {
      account: account(3),
      consents: [terms],
      profiles: [holderProfile(employer('1063'), who.denise)],
    }),
    person(who.eduardo, 'no consents yet', {
      account: account(4),
      profiles: [holderProfile(employer('1041'), who.eduardo)],
      wallet: wallet(4, 'EDUARDO SALLES', { FOOD: [650, 650], MEAL: [681.1, 720] }),
    }),
    person(who.fernanda, 'company asks for facial consent: face match done, consent missing', {
      account: { ...account(5), facematch: 1 },
      consents: [terms],
      profiles: [holderProfile(employer('1074'), who.fernanda)],
      wallet: wallet(5, 'FERNANDA L ROCHA', {
        FOOD_MEAL: [903.4, 1200],
        EDUCATION: [80, 400],
        CHRISTMAS: [123.6, 300],
        CULTURE: [10.1, 50],
      }),
    }),
    person(who.gustavo, 'company asks for a facial check after sign-in: not done yet', {
      account: account(6),
      consents: [terms],
      profiles: [holderProfile(employer('1075'), who.gustavo)],
      wallet: wallet(6, 'GUSTAVO TEIXEIRA', { MEAL: [305.5, 800], CORPORATIVE: [-12.5, 500] }),
    }),
    person(
      who.helena,
      'no account yet; company asks for enrolment number (CS2024) and facial check',
      {
        profiles: [holderProfile(employer('1086'), who.helena)],
        wallet: wallet(7, 'HELENA DUARTE', { FOOD: [600, 600] }),
      },
    ),
    person(who.igor, 'no account yet', {
      profiles: [holderProfile(employer('1097'), who.igor)],
    }),
    person(who.teresa, 'temporary card numbers; may let dependents see all cards, one has none', {
      account: account(31),
      consents: [terms],
      profiles: [holderProfile(employer('1011'), who.teresa, [who.bruno, who.clara])],
      wallet: wallet(31, 'TERESA A SAMPAIO', { FOOD: [284.6, 650], HEALTH: [120, 200] }),
    }),
    person(who.vera, 'dependent who may see the cards of the whole family', {
      account: account(32),
      consents: [terms],
      profiles: [dependentProfile(employer('1097'), who.vera, who.wagner, [who.yuri])],
    }),
    person(who.ursula, 'one physical card alone', {
      account: account(33),
      consents: [terms],
      profiles: [holderProfile(employer('1041'), who.ursula)],
      wallet: withoutVirtualCard(wallet(33, 'URSULA M BRANDAO', { MEAL: [512.4, 720] })),
    }),
    person(who.julia, 'account without any profile', {
      account: account(9),
      consents: [terms],
    }),
    person(who.karina, 'e-mail not confirmed yet', {
      account: { ...account(10), status: 'UNCONFIRMED' },
      profiles: [holderProfile(employer('1097'), who.karina)],
    }),
    person(who.leandro, 'account blocked', {
      account: { ...account(11), status: 'BLOCKED', failedAttempts: 3 },
      consents: [terms],
      profiles: [holderProfile(employer('1097'), who.leandro)],
    }),
    person(who.otavio, 'a forgotten password is replaced after a facial check', {
      account: account(61),
      consents: [terms],
      profiles: [holderProfile(employer('1163'), who.otavio)],
    }),
    person(who.ligia, 'account blocked, unlocked by a facial check', {
      account: { ...account(62), status: 'BLOCKED', failedAttempts: 3 },
      consents: [terms],
      profiles: [holderProfile(employer('1163'), who.ligia)],
    }),
    person(who.marina, 'like Ana, but the session lasts 60 seconds', {
      account: { ...account(12), sessionSeconds: 60 },
      consents: [terms, facial],
      profiles: [holderProfile(employer('1041'), who.marina, [who.davi, who.lia])],
      wallet: wallet(12, 'MARINA C VIDAL', {
        FOOD: [377.8, 650],
        MEAL: [452.6, 720],
        FUEL: [280, 400],
      }),
    }),
    person(who.norberto, 'wallet alone, with a new card that waits for its activation', {
      account: account(13),
      consents: [terms],
      profiles: [holderProfile(employer('1052'), who.norberto)],
      wallet: withNewCard(
        wallet(13, 'NORBERTO REIS', { MEAL: [720, 720], AWARD: [500, 500], HEALTH: [0, 150] }),
      ),
    }),
    person(who.olivia, 'pharmacy benefit alone, shown by list price, discount and price paid', {
      account: account(14),
      consents: [terms],
      profiles: [holderProfile(employer('1097'), who.olivia, [who.theo])],
    }),
    person(who.paulo, 'new at the company: nothing there yet', {
      account: account(15),
      consents: [terms],
      profiles: [holderProfile(employer('1041'), who.paulo)],
      wallet: wallet(15, 'PAULO TAVARES', {}),
    }),
    person(who.silvia, 'special credits, months without a cycle, a card that keeps no favourites', {
      account: account(16),
      consents: [terms],
      profiles: [holderProfile(employer('1252'), who.silvia)],
    }),
    person(who.rita, 'company whose people see no balances', {
      account: account(17),
      consents: [terms],
      profiles: [holderProfile(employer('1118'), who.rita)],
    }),
    person(who.saulo, 'waits for the first card; company with a benefit page of its own', {
      account: account(18),
      consents: [terms],
      profiles: [holderProfile(employer('1129'), who.saulo)],
    }),
    person(
      who.beatriz,
      'refunds of every kind, with the day they are paid; a dependent has no card',
      {
        account: account(41),
        consents: [terms],
        profiles: [holderProfile(employer('1279'), who.beatriz, [who.lucas, who.alice])],
      },
    ),
    person(who.rodrigo, 'one refund; any bank account will do, and prescriptions of two years', {
      account: account(42),
      consents: [terms],
      profiles: [holderProfile(employer('1282'), who.rodrigo)],
    }),
    person(who.isadora, 'invited to the industry programme; has never bought medicines', {
      account: account(81),
      consents: [terms],
      profiles: [holderProfile(employer('1041'), who.isadora)],
      wallet: wallet(81, 'ISADORA P LEMOS', { MEAL: [410.2, 720] }),
    }),
    person(who.valter, 'invited to the industry programme; buys medicines already', {
      account: account(82),
      consents: [terms],
      profiles: [holderProfile(employer('1041'), who.valter)],
      wallet: wallet(82, 'VALTER NOGUEIRA', { FOOD: [132.4, 650], MEAL: [288.9, 720] }),
    }),
    person(who.neide, 'reminded of her active benefits of the industry programme', {
      account: account(83),
      consents: [terms],
      profiles: [holderProfile(employer('1041'), who.neide)],
      wallet: wallet(83, 'NEIDE A FONTES', { FOOD_MEAL: [764.1, 980] }),
    }),
    person(who.flavia, 'a survey to answer, and messages that lead everywhere and nowhere', {
      account: account(91),
      consents: [terms],
      profiles: [holderProfile(employer('1041'), who.flavia)],
      wallet: wallet(91, 'FLAVIA M CAMPOS', { FOOD_MEAL: [421.3, 980], FUEL: [88.75, 200] }),
      hasSurvey: true,
      messages: messagesOfEveryKind,
    }),
    person(
      who.regina,
      'service desk of her own company; dependents known well, hardly and not at all',
      {
        account: account(51),
        consents: [terms],
        profiles: [holderProfile(employer('1180'), who.regina, [who.caio, who.elisa, who.nina])],
      },
    ),
    person(who.lourdes, 'shops with temporary card numbers; six dependents, one without a card', {
      account: account(71),
      consents: [terms],
      profiles: [holderProfile(employer('1271'), who.lourdes, who.lourdesFamily)],
    }),
  ];
}

/** A new account whose owner has just confirmed the e-mail address. */
export const account = (id: number): Account => ({
  id,
  uuid: `5a3d0c1e-7b42-4f6a-9d18-${String(id).padStart(12, '0')}`,
  password,
  status: 'ACTIVE',
  failedAttempts: 0,
  facematch: 0,
  sessionSeconds: 8 * 60 * 60,
  claims: {},
});

/**
 * Picks four fields from the contact, so the member id, birth date and gender reach a person only
 * by way of the profiles. `rest` is spread last and replaces the empty defaults: an entry without
 * `consents` ends up with `[]`, one with `consents: [terms]` keeps its own. A key given as
 * `undefined` would replace the default too, so leave it out instead. As a `const`, this function
 * exists only once the module has loaded, which suffices because `people` runs later.
 */
const person = (
  { cpf, name, email, phone }: who.Contact,
  situation: string,
  rest: Partial<Person>,
): Person => ({ cpf, name, email, phone, situation, consents: [], profiles: [], ...rest });
