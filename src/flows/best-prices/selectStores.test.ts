/*
 * Feeds `selectStores` with invented establishments and compares what is left, in order. The
 * helper `store` places a store due north of a position, so its distance is known beforehand and
 * becomes part of the id that the tables expect. The cases cover the filters, the limits, the
 * removal of twins and the rules by state.
 */
import type { Establishment } from '@/records/establishment';
import { selectStores } from './selectStores';

const saoPaulo = { latitude: -23.56, longitude: -46.65 };
const rio = { latitude: -22.93, longitude: -43.17 };
/**
 * Lies north of all the boxes in the rules, so no state is found and no chain is held back.
 */
const salvador = { latitude: -12.97, longitude: -38.5 };

/** Creates a store this many kilometres to the north. */
const store = (
  tradeName: string,
  kilometres: number,
  rest: Partial<Establishment> = {},
  from = saoPaulo,
): Establishment => ({
  id: `${tradeName} ${kilometres}`,
  tradeName,
  address: `RUA ${tradeName}, ${kilometres}`,
  latitude: from.latitude + kilometres / 111.1949,
  longitude: from.longitude,
  ...rest,
});

/**
 * `DROGARIAS PACHECO` is missing from both lists, because the rules hide it at the position in São
 * Paulo.
 */
const chains = ['DROGARIA VENANCIO', 'DROGARIA SAO JOAO', 'DROGARIA SAO PAULO', 'DROGAL'];
const others = ['PAGUE MENOS', 'PANVEL', 'FARMACIA INDIANA'];

// Some rows depend on details. Partner names ignore case, but an accent, a plural or a blank at
// the end makes them differ. A latitude of null is read as 0, thousands of kilometres away. Twins
// are removed before sorting, so the first in the answer stays even if it is farther, and empty
// addresses don't make stores twins.
test.each<[string, Establishment[], string[]]>([
  [
    'nearest first, whatever the order of the answer',
    [store('DROGAL', 3), store('PANVEL', 1), store('PAGUE MENOS', 2)],
    ['PANVEL 1', 'PAGUE MENOS 2', 'DROGAL 3'],
  ],
  [
    'partner chains by their exact names',
    [
      store('DROGARIA SÃO PAULO', 1),
      store('DROGARIAS SAO PAULO', 2),
      store('PANVEL ', 3),
      store('Drogal', 4),
      store('FARMACIA TRIANON', 5),
    ],
    ['Drogal 4'],
  ],
  [
    'four stores of a chain, the nearest',
    [6, 5, 4, 3, 2, 1].map((kilometres) => store('PANVEL', kilometres)),
    ['PANVEL 1', 'PANVEL 2', 'PANVEL 3', 'PANVEL 4'],
  ],
  [
    'up to 25 kilometres',
    [store('DROGAL', 25.01), store('DROGAL', 24.999), store('PANVEL', 1, { latitude: null })],
    ['DROGAL 24.999'],
  ],
  [
    'the first of those at one place',
    [store('DROGAL', 2), store('PANVEL', 2), store('PAGUE MENOS', 1)],
    ['PAGUE MENOS 1', 'DROGAL 2'],
  ],
  [
    'the first of those at one address, also when it is farther',
    [
      store('DROGAL', 2, { address: 'RUA  AUGUSTA, 10' }),
      store('PANVEL', 1, { address: 'Rua Augusta, 10' }),
      store('PANVEL', 3, { address: '' }),
      store('PANVEL', 4, { address: null }),
    ],
    ['DROGAL 2', 'PANVEL 3', 'PANVEL 4'],
  ],
])('shows %s', (_, establishments, expected) => {
  expect(selectStores(establishments, saoPaulo).map(({ id }) => id)).toEqual(expected);
});

test('shows 25 stores at most', () => {
  // Seven chains with four rows give 28 stores, one per kilometre from 0.1 to 27.1. The extra 0.1
  // keeps rounding from pushing a distance below its whole number.
  const answer = [...chains, ...others].flatMap((chain, place) =>
    [0, 1, 2, 3].map((row) => store(chain, 0.1 + row * 7 + place)),
  );
  const shown = selectStores(answer, saoPaulo).map(({ distance }) => Math.floor(distance));
  expect(shown).toEqual(Array.from({ length: 25 }, (_, kilometres) => kilometres));
});

// In the overlap SP wins because its box comes first. Belo Horizonte, at longitude -43.94, is just
// outside SP, which ends at -44, and falls to MG, where neither chain is shown.
test.each([
  ['São Paulo', saoPaulo, ['DROGARIA SAO PAULO']],
  ['Rio de Janeiro', rio, ['DROGARIAS PACHECO']],
  ['where the boxes of both overlap', { latitude: -22, longitude: -44.5 }, ['DROGARIA SAO PAULO']],
  ['Belo Horizonte', { latitude: -19.92, longitude: -43.94 }, []],
  ['Salvador', salvador, ['DROGARIAS PACHECO', 'DROGARIA SAO PAULO']],
])('in %s two chains share the states', (_, position, expected) => {
  const answer = [
    store('DROGARIAS PACHECO', 1, {}, position),
    store('DROGARIA SAO PAULO', 2, {}, position),
    store('DROGAL', 3, {}, position),
  ];
  // Cuts the kilometres off the id, so "DROGAL 3" becomes "DROGAL".
  const names = selectStores(answer, position).map(({ id }) => id?.replace(/ \d$/, ''));
  expect(names).toEqual([...expected, 'DROGAL']);
});

test('names and addresses are readable, the distance is the real one', () => {
  const [shown] = selectStores(
    [store('DROGARIA SAO JOAO', 2, { address: 'RUA SÃO BENTO,  100 - SANTOS-DUMONT ' })],
    saoPaulo,
  );
  expect(shown).toMatchObject({
    name: 'Drogaria Sao Joao',
    address: 'Rua São Bento, 100 - Santos-Dumont',
    distance: expect.closeTo(2, 3),
  });
});
