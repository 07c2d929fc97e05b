import type { PushMessage } from '../../src/platform/push-messaging/types';
import {
  type BeneficiaryProfile,
  dependentProfile,
  holderProfile,
  type MemberData,
  member,
} from '../business/beneficiaries/data';
import { withoutVirtualCard } from '../business/cards/data';
import { type Wallet, wallet, withNewCard } from '../business/wallet/data';
import { sandboxSettings } from '../settings';
import type { Claims } from '../tokens';
import type { Company } from './companies';
import { messagesOfEveryKind } from './messages';

export interface Person {
  /** Digits. */
  cpf: string;
  name: string;
  email: string;
  /** With country code, as the services keep it. */
  phone: string;
  /** What this person is there to show. */
  situation: string;
  /** Absent until the person has registered. */
  account?: Account;
  /** Purpose ids of the consents on record at the start. */
  consents: string[];
  profiles: BeneficiaryProfile[];
  wallet?: Wallet;
  /** Is asked for an opinion of the app. */
  hasSurvey?: boolean;
  /** Push messages that reach the phone once it is registered for the card. */
  messages?: PushMessage[];
}

export interface Account {
  id: number;
  uuid: string;
  password: string;
  status: 'ACTIVE' | 'UNCONFIRMED' | 'BLOCKED';
  failedAttempts: number;
  /** A new address that waits for its confirmation. */
  pendingEmail?: string;
  /** 1 once the person's face was matched. */
  facematch: number;
  /** How long a new session lasts. */
  sessionSeconds: number;
  /** Claims that replace those of new session tokens; null leaves one out. */
  claims: Claims;
}

export const password = 'Senha123';

const { ONE_TRUST_TERMS_PURPOSE_ID: terms, ONE_TRUST_FACIAL_PURPOSE_ID: facial } =
  sandboxSettings('');

/** Everybody a sandbox knows, each with a situation of their own. */
export function people(companies: Company[]): Person[] {
  const employer = (id: string): Company => {
    const found = companies.find((company) => company.id === id);
    if (!found) throw new Error(`No company ${id}`);
    return found;
  };

  return [
    person(ana, 'every benefit, two dependents, a year of purchases; all consents given', {
      account: account(1),
      consents: [terms, facial],
      profiles: [holderProfile(employer('1041'), member(ana), [member(miguel), member(sofia)])],
      wallet: wallet(1, 'ANA B MOREIRA', {
        FOOD_MEAL: [698.45, 1370],
        FUEL: [130, 400],
        HOME_OFFICE: [85.1, 150],
        HEALTH: [63.6, 150],
        FREE_BALANCE: [246, 300],
      }),
    }),
    person(carlos, 'two profiles: holder in one company, dependent in another', {
      account: account(2),
      consents: [terms],
      profiles: [
        holderProfile(employer('1041'), member(carlos)),
        dependentProfile(employer('1052'), member(carlosAsDependent), member(renata)),
      ],
      wallet: wallet(2, 'CARLOS E NUNES', { FOOD: [518.9, 650], MEAL: [94.25, 720] }),
    }),
    person(denise, 'company without access to the app', {
      account: account(3),
      consents: [terms],
      profiles: [holderProfile(employer('1063'), member(denise))],
    }),
    person(eduardo, 'no consents yet', {
      account: account(4),
      profiles: [holderProfile(employer('1041'), member(eduardo))],
      wallet: wallet(4, 'EDUARDO SALLES', { FOOD: [650, 650], MEAL: [681.1, 720] }),
    }),
    person(fernanda, 'company asks for facial consent: face match done, consent missing', {
      account: { ...account(5), facematch: 1 },
      consents: [terms],
      profiles: [holderProfile(employer('1074'), member(fernanda))],
      wallet: wallet(5, 'FERNANDA L ROCHA', {
        FOOD_MEAL: [903.4, 1200],
        EDUCATION: [80, 400],
        CHRISTMAS: [123.6, 300],
        CULTURE: [10.1, 50],
      }),
    }),
    person(gustavo, 'company asks for a facial check after sign-in: not done yet', {
      account: account(6),
      consents: [terms],
      profiles: [holderProfile(employer('1075'), member(gustavo))],
      wallet: wallet(6, 'GUSTAVO TEIXEIRA', { MEAL: [305.5, 800], CORPORATIVE: [-12.5, 500] }),
    }),
    person(helena, 'no account yet; company asks for enrolment number (CS2024) and facial check', {
      profiles: [holderProfile(employer('1086'), member(helena))],
      wallet: wallet(7, 'HELENA DUARTE', { FOOD: [600, 600] }),
    }),
    person(igor, 'no account yet', {
      profiles: [holderProfile(employer('1097'), member(igor))],
    }),
    person(teresa, 'temporary card numbers; may let dependents see all cards, one has none', {
      account: account(31),
      consents: [terms],
      profiles: [holderProfile(employer('1011'), member(teresa), [member(bruno), member(clara)])],
      wallet: wallet(31, 'TERESA A SAMPAIO', { FOOD: [284.6, 650], HEALTH: [120, 200] }),
    }),
    person(vera, 'dependent who may see the cards of the whole family', {
      account: account(32),
      consents: [terms],
      profiles: [dependentProfile(employer('1097'), member(vera), member(wagner), [member(yuri)])],
    }),
    person(ursula, 'one physical card alone', {
      account: account(33),
      consents: [terms],
      profiles: [holderProfile(employer('1041'), member(ursula))],
      wallet: withoutVirtualCard(wallet(33, 'URSULA M BRANDAO', { MEAL: [512.4, 720] })),
    }),
    person(julia, 'account without any profile', {
      account: account(9),
      consents: [terms],
    }),
    person(karina, 'e-mail not confirmed yet', {
      account: { ...account(10), status: 'UNCONFIRMED' },
      profiles: [holderProfile(employer('1097'), member(karina))],
    }),
    person(leandro, 'account blocked', {
      account: { ...account(11), status: 'BLOCKED', failedAttempts: 3 },
      consents: [terms],
      profiles: [holderProfile(employer('1097'), member(leandro))],
    }),
    person(otavio, 'a forgotten password is replaced after a facial check', {
      account: account(61),
      consents: [terms],
      profiles: [holderProfile(employer('1163'), member(otavio))],
    }),
    person(ligia, 'account blocked, unlocked by a facial check', {
      account: { ...account(62), status: 'BLOCKED', failedAttempts: 3 },
      consents: [terms],
      profiles: [holderProfile(employer('1163'), member(ligia))],
    }),
    person(marina, 'like Ana, but the session lasts 60 seconds', {
      account: { ...account(12), sessionSeconds: 60 },
      consents: [terms, facial],
      profiles: [holderProfile(employer('1041'), member(marina), [member(davi), member(lia)])],
      wallet: wallet(12, 'MARINA C VIDAL', {
        FOOD: [377.8, 650],
        MEAL: [452.6, 720],
        FUEL: [280, 400],
      }),
    }),
    person(norberto, 'wallet alone, with a new card that waits for its activation', {
      account: account(13),
      consents: [terms],
      profiles: [holderProfile(employer('1052'), member(norberto))],
      wallet: withNewCard(
        wallet(13, 'NORBERTO REIS', { MEAL: [720, 720], AWARD: [500, 500], HEALTH: [0, 150] }),
      ),
    }),
    person(olivia, 'pharmacy benefit alone, shown by list price, discount and price paid', {
      account: account(14),
      consents: [terms],
      profiles: [holderProfile(employer('1097'), member(olivia), [member(theo)])],
    }),
    person(paulo, 'new at the company: nothing there yet', {
      account: account(15),
      consents: [terms],
      profiles: [holderProfile(employer('1041'), member(paulo))],
      wallet: wallet(15, 'PAULO TAVARES', {}),
    }),
    person(silvia, 'special credits, months without a cycle, a card that keeps no favourites', {
      account: account(16),
      consents: [terms],
      profiles: [holderProfile(employer('1252'), member(silvia))],
    }),
    person(rita, 'company whose people see no balances', {
      account: account(17),
      consents: [terms],
      profiles: [holderProfile(employer('1118'), member(rita))],
    }),
    person(saulo, 'waits for the first card; company with a benefit page of its own', {
      account: account(18),
      consents: [terms],
      profiles: [holderProfile(employer('1129'), member(saulo))],
    }),
    person(beatriz, 'refunds of every kind, with the day they are paid; a dependent has no card', {
      account: account(41),
      consents: [terms],
      profiles: [holderProfile(employer('1279'), member(beatriz), [member(lucas), member(alice)])],
    }),
    person(rodrigo, 'one refund; any bank account will do, and prescriptions of two years', {
      account: account(42),
      consents: [terms],
      profiles: [holderProfile(employer('1282'), member(rodrigo))],
    }),
    person(isadora, 'invited to the industry programme; has never bought medicines', {
      account: account(81),
      consents: [terms],
      profiles: [holderProfile(employer('1041'), member(isadora))],
      wallet: wallet(81, 'ISADORA P LEMOS', { MEAL: [410.2, 720] }),
    }),
    person(valter, 'invited to the industry programme; buys medicines already', {
      account: account(82),
      consents: [terms],
      profiles: [holderProfile(employer('1041'), member(valter))],
    }),
    person(neide, 'reminded of her active benefits of the industry programme', {
      account: account(83),
      consents: [terms],
      profiles: [holderProfile(employer('1041'), member(neide))],
    }),
    person(flavia, 'a survey to answer, and messages that lead everywhere and nowhere', {
      account: account(91),
      consents: [terms],
      profiles: [holderProfile(employer('1041'), member(flavia))],
      wallet: wallet(91, 'FLAVIA M CAMPOS', { FOOD_MEAL: [421.3, 980], FUEL: [88.75, 200] }),
      hasSurvey: true,
      messages: messagesOfEveryKind,
    }),
    person(
      regina,
      'service desk of her own company; dependents known well, hardly and not at all',
      {
        account: account(51),
        consents: [terms],
        profiles: [
          holderProfile(employer('1180'), member(regina), [
            member(caio),
            member(elisa),
            member(nina),
          ]),
        ],
      },
    ),
    person(lourdes, 'shops with temporary card numbers; six dependents, one without a card', {
      account: account(71),
      consents: [terms],
      profiles: [holderProfile(employer('1271'), member(lourdes), lourdesFamily.map(member))],
    }),
  ];
}

/** An account as it is when its owner has just confirmed the e-mail. */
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

const person = (
  { cpf, name, email, phone }: Contact,
  situation: string,
  rest: Partial<Person>,
): Person => ({ cpf, name, email, phone, situation, consents: [], profiles: [], ...rest });

type Contact = MemberData & { email: string; phone: string };

const ana: Contact = {
  id: 20101,
  cpf: '52998224725',
  name: 'Ana Beatriz Moreira',
  email: 'ana.moreira@example.com',
  phone: '+5511987010001',
  birth: '1988-04-17',
  gender: 'FEMALE',
};
const miguel: MemberData = {
  id: 20102,
  cpf: '60221407650',
  name: 'Miguel Moreira Prado',
  birth: '2014-09-02',
  gender: 'MALE',
  dependent: 1,
};
const sofia: MemberData = {
  id: 20103,
  cpf: '66260701500',
  name: 'Sofia Moreira Prado',
  birth: '2019-01-26',
  gender: 'FEMALE',
  dependent: 2,
};
const carlos: Contact = {
  id: 20201,
  cpf: '11144477735',
  name: 'Carlos Eduardo Nunes',
  email: 'carlos.nunes@example.com',
  phone: '+5521987010002',
  birth: '1979-11-05',
  gender: 'MALE',
};
const carlosAsDependent: Contact = { ...carlos, id: 20211, dependent: 1 };
const renata: MemberData = {
  id: 20210,
  cpf: '29979245883',
  name: 'Renata Alves Nunes',
  email: 'renata.nunes@example.com',
  phone: '+5521987010022',
  birth: '1981-06-30',
  gender: 'FEMALE',
};
const denise: Contact = {
  id: 20301,
  cpf: '12345678909',
  name: 'Denise Prado',
  email: 'denise.prado@example.com',
  phone: '+5531987010003',
  birth: '1990-02-11',
  gender: 'FEMALE',
};
const eduardo: Contact = {
  id: 20401,
  cpf: '10020030088',
  name: 'Eduardo Salles',
  email: 'eduardo.salles@example.com',
  phone: '+5541987010004',
  birth: '1985-07-23',
  gender: 'MALE',
};
const fernanda: Contact = {
  id: 20501,
  cpf: '40050060007',
  name: 'Fernanda Lima Rocha',
  email: 'fernanda.rocha@example.com',
  phone: '+5551987010005',
  birth: '1993-12-08',
  gender: 'FEMALE',
};
const gustavo: Contact = {
  id: 20601,
  cpf: '70080090036',
  name: 'Gustavo Teixeira',
  email: 'gustavo.teixeira@example.com',
  phone: '+5561987010006',
  birth: '1982-03-19',
  gender: 'MALE',
};
const helena: Contact = {
  id: 20701,
  cpf: '31415926590',
  name: 'Helena Duarte',
  email: 'helena.duarte@example.com',
  phone: '+5571987010007',
  birth: '1996-05-14',
  gender: 'FEMALE',
};
const igor: Contact = {
  id: 20801,
  cpf: '27182818205',
  name: 'Igor Batista',
  email: 'igor.batista@example.com',
  phone: '+5581987010008',
  birth: '1998-10-02',
  gender: 'MALE',
};
const teresa: Contact = {
  id: 23101,
  cpf: '21843650924',
  name: 'Teresa Albuquerque Sampaio',
  email: 'teresa.sampaio@example.com',
  phone: '+5519987010031',
  birth: '1984-10-12',
  gender: 'FEMALE',
};
const bruno: MemberData = {
  id: 23102,
  cpf: '30581726480',
  name: 'Bruno Albuquerque Sampaio',
  birth: '2007-05-30',
  gender: 'MALE',
  dependent: 1,
};
const clara: MemberData = {
  id: 23103,
  cpf: '41729835023',
  name: 'Clara Albuquerque Sampaio',
  birth: '2024-08-19',
  gender: 'FEMALE',
  dependent: 2,
  hasCard: false,
};
const vera: Contact = {
  id: 23201,
  cpf: '52941083642',
  name: 'Vera Lúcia Antunes',
  email: 'vera.antunes@example.com',
  phone: '+5551987010032',
  birth: '1979-02-08',
  gender: 'FEMALE',
  dependent: 1,
  admin: true,
};
const wagner: MemberData = {
  id: 23202,
  cpf: '63075421871',
  name: 'Wagner Antunes',
  birth: '1977-07-14',
  gender: 'MALE',
};
const yuri: MemberData = {
  id: 23203,
  cpf: '74186209502',
  name: 'Yuri Antunes',
  birth: '2010-12-01',
  gender: 'MALE',
  dependent: 2,
};
const ursula: Contact = {
  id: 23301,
  cpf: '85209314723',
  name: 'Úrsula Mendes Brandão',
  email: 'ursula.brandao@example.com',
  phone: '+5531987010033',
  birth: '1991-03-27',
  gender: 'FEMALE',
};
const julia: Contact = {
  id: 20901,
  cpf: '16180339805',
  name: 'Júlia Campos',
  email: 'julia.campos@example.com',
  phone: '+5585987010009',
  birth: '1991-08-27',
  gender: 'FEMALE',
};
const karina: Contact = {
  id: 21001,
  cpf: '98765432100',
  name: 'Karina Melo',
  email: 'karina.melo@example.com',
  phone: '+5592987010010',
  birth: '1987-01-31',
  gender: 'FEMALE',
};
const otavio: Contact = {
  id: 26101,
  cpf: '36521478982',
  name: 'Otávio Sampaio Cruz',
  email: 'otavio.cruz@example.com',
  phone: '+5571987010061',
  birth: '1983-04-17',
  gender: 'MALE',
};
const ligia: Contact = {
  id: 26201,
  cpf: '74196325882',
  name: 'Lígia Farias',
  email: 'ligia.farias@example.com',
  phone: '+5571987010062',
  birth: '1990-10-02',
  gender: 'FEMALE',
};
const leandro: Contact = {
  id: 21101,
  cpf: '13579246828',
  name: 'Leandro Pires',
  email: 'leandro.pires@example.com',
  phone: '+5562987010011',
  birth: '1976-09-12',
  gender: 'MALE',
};
const marina: Contact = {
  id: 21201,
  cpf: '24681357928',
  name: 'Marina Costa Vidal',
  email: 'marina.vidal@example.com',
  phone: '+5548987010012',
  birth: '1989-06-03',
  gender: 'FEMALE',
};
const davi: MemberData = {
  id: 21202,
  cpf: '13703599936',
  name: 'Davi Costa Vidal',
  birth: '2016-02-20',
  gender: 'MALE',
  dependent: 1,
};
const lia: MemberData = {
  id: 21203,
  cpf: '66743015156',
  name: 'Lia Costa Vidal',
  birth: '2020-11-15',
  gender: 'FEMALE',
  dependent: 2,
};
const norberto: Contact = {
  id: 21301,
  cpf: '38475619282',
  name: 'Norberto Reis',
  email: 'norberto.reis@example.com',
  phone: '+5527987010013',
  birth: '1994-04-09',
  gender: 'MALE',
};
const olivia: Contact = {
  id: 21401,
  cpf: '51729384609',
  name: 'Olívia Santana de Albuquerque Cavalcanti',
  email: 'olivia.santana@example.com',
  phone: '+5579987010014',
  birth: '1968-12-21',
  gender: 'FEMALE',
};
const theo: MemberData = {
  id: 21402,
  cpf: '62810493731',
  name: 'Theo Santana Cavalcanti',
  birth: '2008-07-30',
  gender: 'MALE',
  dependent: 1,
};
const paulo: Contact = {
  id: 21501,
  cpf: '73920516443',
  name: 'Paulo Tavares',
  email: 'paulo.tavares@example.com',
  phone: '+5565987010015',
  birth: '2001-03-03',
  gender: 'MALE',
};
const silvia: Contact = {
  id: 21601,
  cpf: '94580730224',
  name: 'Sílvia Regina Farias',
  email: 'silvia.farias@example.com',
  phone: '+5591987010016',
  birth: '1974-05-28',
  gender: 'FEMALE',
};
const beatriz: Contact = {
  id: 24101,
  cpf: '41720586390',
  name: 'Beatriz Figueiredo Lacerda',
  email: 'beatriz.lacerda@example.com',
  phone: '+5511987010041',
  birth: '1982-09-21',
  gender: 'FEMALE',
};
const lucas: MemberData = {
  id: 24102,
  cpf: '63942708574',
  name: 'Lucas Figueiredo Lacerda',
  birth: '2012-03-15',
  gender: 'MALE',
  dependent: 1,
};
const alice: MemberData = {
  id: 24103,
  cpf: '74053819601',
  name: 'Alice Figueiredo Lacerda',
  birth: '2025-11-02',
  gender: 'FEMALE',
  dependent: 2,
  hasCard: false,
};
const rodrigo: Contact = {
  id: 24201,
  cpf: '52831697409',
  name: 'Rodrigo Paes',
  email: 'rodrigo.paes@example.com',
  phone: '+5521987010042',
  birth: '1995-01-08',
  gender: 'MALE',
};
const regina: Contact = {
  id: 25101,
  cpf: '90461735261',
  name: 'Regina Quadros Azevedo',
  email: 'regina.azevedo@example.com',
  phone: '+5511987010051',
  birth: '1972-08-14',
  gender: 'FEMALE',
};
const caio: MemberData = {
  id: 25102,
  cpf: '81520394624',
  name: 'Caio Quadros Azevedo',
  email: 'caio.azevedo@example.com',
  phone: '+5511987010052',
  birth: '1999-01-20',
  gender: 'MALE',
  dependent: 1,
};
const elisa: MemberData = {
  id: 25103,
  cpf: '73619482519',
  name: 'Elisa Quadros Azevedo',
  birth: '2005-06-11',
  gender: 'FEMALE',
  dependent: 2,
  identityPatched: false,
};
const nina: MemberData = {
  id: 25104,
  cpf: '64728591328',
  name: 'Nina Quadros Azevedo',
  birth: '2024-12-02',
  gender: 'FEMALE',
  dependent: 3,
  hasCard: false,
};
const lourdes: Contact = {
  id: 27101,
  cpf: '58204716362',
  name: 'Maria de Lourdes Bittencourt',
  email: 'lourdes.bittencourt@example.com',
  phone: '+5548987010071',
  birth: '1978-03-25',
  gender: 'FEMALE',
};
const lourdesFamily: MemberData[] = [
  { name: 'Antônio Bittencourt', cpf: '69315827473', birth: '1975-10-09', gender: 'MALE' as const },
  {
    name: 'Isabel Bittencourt',
    cpf: '70426938500',
    birth: '2004-06-18',
    gender: 'FEMALE' as const,
  },
  { name: 'Joaquim Bittencourt', cpf: '81537049666', birth: '2008-01-02', gender: 'MALE' as const },
  {
    name: 'Cecília Bittencourt',
    cpf: '92648150749',
    birth: '2012-11-27',
    gender: 'FEMALE' as const,
  },
  { name: 'Bento Bittencourt', cpf: '13759261876', birth: '2017-04-30', gender: 'MALE' as const },
  {
    name: 'Aurora Bittencourt',
    cpf: '24860372921',
    birth: '2026-08-13',
    gender: 'FEMALE' as const,
    hasCard: false,
  },
].map((data, at) => ({ ...data, id: lourdes.id + at + 1, dependent: at + 1 }));
const isadora: Contact = {
  id: 28101,
  cpf: '31860427553',
  name: 'Isadora Pontes Lemos',
  email: 'isadora.lemos@example.com',
  phone: '+5583987010081',
  birth: '1997-02-14',
  gender: 'FEMALE',
};
const valter: Contact = {
  id: 28201,
  cpf: '42719583014',
  name: 'Valter Nogueira',
  email: 'valter.nogueira@example.com',
  phone: '+5584987010082',
  birth: '1969-08-05',
  gender: 'MALE',
};
const neide: Contact = {
  id: 28301,
  cpf: '53628094151',
  name: 'Neide Aparecida Fontes',
  email: 'neide.fontes@example.com',
  phone: '+5586987010083',
  birth: '1958-12-11',
  gender: 'FEMALE',
};
const flavia: Contact = {
  id: 29101,
  cpf: '48261375080',
  name: 'Flávia Monteiro Campos',
  email: 'flavia.campos@example.com',
  phone: '+5511987010091',
  birth: '1992-11-03',
  gender: 'FEMALE',
};
const rita: Contact = {
  id: 21701,
  cpf: '60382517407',
  name: 'Rita Camargo',
  email: 'rita.camargo@example.com',
  phone: '+5547987010017',
  birth: '1986-01-15',
  gender: 'FEMALE',
};
const saulo: Contact = {
  id: 21801,
  cpf: '71593628021',
  name: 'Saulo Vieira',
  email: 'saulo.vieira@example.com',
  phone: '+5535987010018',
  birth: '1999-07-08',
  gender: 'OTHER',
  waitsForCard: true,
};
