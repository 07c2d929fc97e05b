/*
 * Holds the fixed personal data from which people.ts builds its sandbox people. Records typed
 * `Contact` can be handed to `person`, which needs an e-mail address and a phone number; those
 * typed `MemberData` serve only as relatives inside someone's profile. Families are not linked
 * here: people.ts joins them by passing the records together to `holderProfile` or
 * `dependentProfile`, while `dependent` gives a member's number within the family. Two records are
 * computed from earlier ones while the module loads, so they have to stay below their sources.
 */
import type { MemberData } from '../business/beneficiaries/data';

/** People who can sign in, with their e-mail address and phone number. */
export type Contact = MemberData & { email: string; phone: string };

export const ana: Contact = {
  id: 20101,
  cpf: '52998224725',
  name: 'Ana Beatriz Moreira',
  email: 'ana.moreira@example.com',
  phone: '+5511987010001',
  birth: '1988-04-17',
  gender: 'FEMALE',
};
/**
 * Has no e-mail address or phone number, which `MemberData` permits. The type also keeps this
 * record from being passed to `person`, so a child like this has no sign-in of their own.
 */
export const miguel: MemberData = {
  id: 20102,
  cpf: '60221407650',
  name: 'Miguel Moreira Prado',
  birth: '2014-09-02',
  gender: 'MALE',
  dependent: 1,
};
/**
 * The number 2 agrees with the second place in the list that people.ts passes to `holderProfile`,
 * and the id is the holder's plus 2: 20101 gives 20103. Both are written by hand, so a new sibling
 * needs the next of each.
 */
export const sofia: MemberData = {
  id: 20103,
  cpf: '66260701500',
  name: 'Sofia Moreira Prado',
  birth: '2019-01-26',
  gender: 'FEMALE',
  dependent: 2,
};
/**
 * Used for the person and for the holder profile at company '1041'. A holder's record has no
 * `dependent`.
 */
export const carlos: Contact = {
  id: 20201,
  cpf: '11144477735',
  name: 'Carlos Eduardo Nunes',
  email: 'carlos.nunes@example.com',
  phone: '+5521987010002',
  birth: '1979-11-05',
  gender: 'MALE',
};
/**
 * The same human being in a second family: CPF, name and contact data are copied, so both profiles
 * belong to one person. The id must differ, because each membership has its own; 20211 follows the
 * 20210 of the holder below. The spread comes first, or it would put the old id back.
 */
export const carlosAsDependent: Contact = { ...carlos, id: 20211, dependent: 1 };
/**
 * The holder on whom the record above depends. She has an e-mail address and a phone number but no
 * entry of her own in `people`, and so no account.
 */
export const renata: MemberData = {
  id: 20210,
  cpf: '29979245883',
  name: 'Renata Alves Nunes',
  email: 'renata.nunes@example.com',
  phone: '+5521987010022',
  birth: '1981-06-30',
  gender: 'FEMALE',
};
export const denise: Contact = {
  id: 20301,
  cpf: '12345678909',
  name: 'Denise Prado',
  email: 'denise.prado@example.com',
  phone: '+5531987010003',
  birth: '1990-02-11',
  gender: 'FEMALE',
};
export const eduardo: Contact = {
  id: 20401,
  cpf: '10020030088',
  name: 'Eduardo Salles',
  email: 'eduardo.salles@example.com',
  phone: '+5541987010004',
  birth: '1985-07-23',
  gender: 'MALE',
};
export const fernanda: Contact = {
  id: 20501,
  cpf: '40050060007',
  name: 'Fernanda Lima Rocha',
  email: 'fernanda.rocha@example.com',
  phone: '+5551987010005',
  birth: '1993-12-08',
  gender: 'FEMALE',
};
export const gustavo: Contact = {
  id: 20601,
  cpf: '70080090036',
  name: 'Gustavo Teixeira',
  email: 'gustavo.teixeira@example.com',
  phone: '+5561987010006',
  birth: '1982-03-19',
  gender: 'MALE',
};
export const helena: Contact = {
  id: 20701,
  cpf: '31415926590',
  name: 'Helena Duarte',
  email: 'helena.duarte@example.com',
  phone: '+5571987010007',
  birth: '1996-05-14',
  gender: 'FEMALE',
};
export const igor: Contact = {
  id: 20801,
  cpf: '27182818205',
  name: 'Igor Batista',
  email: 'igor.batista@example.com',
  phone: '+5581987010008',
  birth: '1998-10-02',
  gender: 'MALE',
};
export const teresa: Contact = {
  id: 23101,
  cpf: '21843650924',
  name: 'Teresa Albuquerque Sampaio',
  email: 'teresa.sampaio@example.com',
  phone: '+5519987010031',
  birth: '1984-10-12',
  gender: 'FEMALE',
};
export const bruno: MemberData = {
  id: 23102,
  cpf: '30581726480',
  name: 'Bruno Albuquerque Sampaio',
  birth: '2007-05-30',
  gender: 'MALE',
  dependent: 1,
};
/**
 * `hasCard: false` makes this the family member without a card that the situation in people.ts
 * speaks of. The other members leave the field out.
 */
export const clara: MemberData = {
  id: 23103,
  cpf: '41729835023',
  name: 'Clara Albuquerque Sampaio',
  birth: '2024-08-19',
  gender: 'FEMALE',
  dependent: 2,
  hasCard: false,
};
/**
 * A dependent who signs in, hence a `Contact` with `dependent` set. `admin` goes with the
 * situation in people.ts, a dependent who may see the whole family's cards. Her id is lower than
 * the holder's 23202, so the order of ids doesn't tell who the holder is.
 */
export const vera: Contact = {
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
/**
 * Holder of the family, recognisable by the missing `dependent`. He is passed as the third
 * argument of `dependentProfile` and has no account.
 */
export const wagner: MemberData = {
  id: 23202,
  cpf: '63075421871',
  name: 'Wagner Antunes',
  birth: '1977-07-14',
  gender: 'MALE',
};
/**
 * Number 2, because the dependent who signs in is already number 1 of the same family.
 */
export const yuri: MemberData = {
  id: 23203,
  cpf: '74186209502',
  name: 'Yuri Antunes',
  birth: '2010-12-01',
  gender: 'MALE',
  dependent: 2,
};
export const ursula: Contact = {
  id: 23301,
  cpf: '85209314723',
  name: 'Úrsula Mendes Brandão',
  email: 'ursula.brandao@example.com',
  phone: '+5531987010033',
  birth: '1991-03-27',
  gender: 'FEMALE',
};
/**
 * Belongs to no profile, so just the CPF, name, e-mail address and phone number get into `people`;
 * the id and birth date are there because the type asks for them.
 */
export const julia: Contact = {
  id: 20901,
  cpf: '16180339805',
  name: 'Júlia Campos',
  email: 'julia.campos@example.com',
  phone: '+5585987010009',
  birth: '1991-08-27',
  gender: 'FEMALE',
};
export const karina: Contact = {
  id: 21001,
  cpf: '98765432100',
  name: 'Karina Melo',
  email: 'karina.melo@example.com',
  phone: '+5592987010010',
  birth: '1987-01-31',
  gender: 'FEMALE',
};
export const otavio: Contact = {
  id: 26101,
  cpf: '36521478982',
  name: 'Otávio Sampaio Cruz',
  email: 'otavio.cruz@example.com',
  phone: '+5571987010061',
  birth: '1983-04-17',
  gender: 'MALE',
};
export const ligia: Contact = {
  id: 26201,
  cpf: '74196325882',
  name: 'Lígia Farias',
  email: 'ligia.farias@example.com',
  phone: '+5571987010062',
  birth: '1990-10-02',
  gender: 'FEMALE',
};
export const leandro: Contact = {
  id: 21101,
  cpf: '13579246828',
  name: 'Leandro Pires',
  email: 'leandro.pires@example.com',
  phone: '+5562987010011',
  birth: '1976-09-12',
  gender: 'MALE',
};
export const marina: Contact = {
  id: 21201,
  cpf: '24681357928',
  name: 'Marina Costa Vidal',
  email: 'marina.vidal@example.com',
  phone: '+5548987010012',
  birth: '1989-06-03',
  gender: 'FEMALE',
};
export const davi: MemberData = {
  id: 21202,
  cpf: '13703599936',
  name: 'Davi Costa Vidal',
  birth: '2016-02-20',
  gender: 'MALE',
  dependent: 1,
};
export const lia: MemberData = {
  id: 21203,
  cpf: '66743015156',
  name: 'Lia Costa Vidal',
  birth: '2020-11-15',
  gender: 'FEMALE',
  dependent: 2,
};
export const norberto: Contact = {
  id: 21301,
  cpf: '38475619282',
  name: 'Norberto Reis',
  email: 'norberto.reis@example.com',
  phone: '+5527987010013',
  birth: '1994-04-09',
  gender: 'MALE',
};
export const olivia: Contact = {
  id: 21401,
  cpf: '51729384609',
  name: 'Olívia Santana de Albuquerque Cavalcanti',
  email: 'olivia.santana@example.com',
  phone: '+5579987010014',
  birth: '1968-12-21',
  gender: 'FEMALE',
};
export const theo: MemberData = {
  id: 21402,
  cpf: '62810493731',
  name: 'Theo Santana Cavalcanti',
  birth: '2008-07-30',
  gender: 'MALE',
  dependent: 1,
};
export const paulo: Contact = {
  id: 21501,
  cpf: '73920516443',
  name: 'Paulo Tavares',
  email: 'paulo.tavares@example.com',
  phone: '+5565987010015',
  birth: '2001-03-03',
  gender: 'MALE',
};
export const silvia: Contact = {
  id: 21601,
  cpf: '94580730224',
  name: 'Sílvia Regina Farias',
  email: 'silvia.farias@example.com',
  phone: '+5591987010016',
  birth: '1974-05-28',
  gender: 'FEMALE',
};
export const beatriz: Contact = {
  id: 24101,
  cpf: '41720586390',
  name: 'Beatriz Figueiredo Lacerda',
  email: 'beatriz.lacerda@example.com',
  phone: '+5511987010041',
  birth: '1982-09-21',
  gender: 'FEMALE',
};
export const lucas: MemberData = {
  id: 24102,
  cpf: '63942708574',
  name: 'Lucas Figueiredo Lacerda',
  birth: '2012-03-15',
  gender: 'MALE',
  dependent: 1,
};
export const alice: MemberData = {
  id: 24103,
  cpf: '74053819601',
  name: 'Alice Figueiredo Lacerda',
  birth: '2025-11-02',
  gender: 'FEMALE',
  dependent: 2,
  hasCard: false,
};
export const rodrigo: Contact = {
  id: 24201,
  cpf: '52831697409',
  name: 'Rodrigo Paes',
  email: 'rodrigo.paes@example.com',
  phone: '+5521987010042',
  birth: '1995-01-08',
  gender: 'MALE',
};
export const regina: Contact = {
  id: 25101,
  cpf: '90461735261',
  name: 'Regina Quadros Azevedo',
  email: 'regina.azevedo@example.com',
  phone: '+5511987010051',
  birth: '1972-08-14',
  gender: 'FEMALE',
};
/**
 * Has contact data although a dependent, unlike the two siblings below. With them it gives the
 * service desk three degrees of known data to show.
 */
export const caio: MemberData = {
  id: 25102,
  cpf: '81520394624',
  name: 'Caio Quadros Azevedo',
  email: 'caio.azevedo@example.com',
  phone: '+5511987010052',
  birth: '1999-01-20',
  gender: 'MALE',
  dependent: 1,
};
export const elisa: MemberData = {
  id: 25103,
  cpf: '73619482519',
  name: 'Elisa Quadros Azevedo',
  birth: '2005-06-11',
  gender: 'FEMALE',
  dependent: 2,
  identityPatched: false,
};
export const nina: MemberData = {
  id: 25104,
  cpf: '64728591328',
  name: 'Nina Quadros Azevedo',
  birth: '2024-12-02',
  gender: 'FEMALE',
  dependent: 3,
  hasCard: false,
};
export const lourdes: Contact = {
  id: 27101,
  cpf: '58204716362',
  name: 'Maria de Lourdes Bittencourt',
  email: 'lourdes.bittencourt@example.com',
  phone: '+5548987010071',
  birth: '1978-03-25',
  gender: 'FEMALE',
};
/**
 * Ids and numbers come from the position: the first entry gets id 27102 and `dependent` 1, the
 * sixth 27107 and 6. Inserting someone in the middle therefore renumbers all who follow; append
 * instead to keep ids stable. `as const` is needed since the literals pass through `map` before
 * they meet the type, and `gender` would otherwise widen to `string`.
 */
export const lourdesFamily: MemberData[] = [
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
export const isadora: Contact = {
  id: 28101,
  cpf: '31860427553',
  name: 'Isadora Pontes Lemos',
  email: 'isadora.lemos@example.com',
  phone: '+5583987010081',
  birth: '1997-02-14',
  gender: 'FEMALE',
};
export const valter: Contact = {
  id: 28201,
  cpf: '42719583014',
  name: 'Valter Nogueira',
  email: 'valter.nogueira@example.com',
  phone: '+5584987010082',
  birth: '1969-08-05',
  gender: 'MALE',
};
export const neide: Contact = {
  id: 28301,
  cpf: '53628094151',
  name: 'Neide Aparecida Fontes',
  email: 'neide.fontes@example.com',
  phone: '+5586987010083',
  birth: '1958-12-11',
  gender: 'FEMALE',
};
export const flavia: Contact = {
  id: 29101,
  cpf: '48261375080',
  name: 'Flávia Monteiro Campos',
  email: 'flavia.campos@example.com',
  phone: '+5511987010091',
  birth: '1992-11-03',
  gender: 'FEMALE',
};
export const rita: Contact = {
  id: 21701,
  cpf: '60382517407',
  name: 'Rita Camargo',
  email: 'rita.camargo@example.com',
  phone: '+5547987010017',
  birth: '1986-01-15',
  gender: 'FEMALE',
};
/**
 * The one record with `waitsForCard`, for the situation of somebody whose first card is still on
 * its way, and the one with the gender 'OTHER'.
 */
export const saulo: Contact = {
  id: 21801,
  cpf: '71593628021',
  name: 'Saulo Vieira',
  email: 'saulo.vieira@example.com',
  phone: '+5535987010018',
  birth: '1999-07-08',
  gender: 'OTHER',
  waitsForCard: true,
};
