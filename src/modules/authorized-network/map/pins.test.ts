/*
 * Checks which establishments get a pin, including some whose coordinates are not numbers.
 */
import type { Establishment } from '@/records/establishment';
import { visibleEstablishments } from './visibleEstablishments';

const region = { latitude: -23.5, longitude: -46.6, latitudeDelta: 0.04, longitudeDelta: 0.02 };
const at = (id: string, latitude: unknown, longitude: unknown) =>
  ({ id, latitude, longitude }) as Establishment;

test('there are pins in the region and in a margin of a quarter of its size', () => {
  const establishments = [
    at('edge', -23.4701, -46.6),
    at('above', -23.4699, -46.6),
    at('left', -23.5, -46.6151),
    at('inside', -23.51, -46.59),
    at('text', '-23.5', '-46.6'),
    at('nowhere', null, undefined),
  ];
  const ids = (size = {}) =>
    visibleEstablishments(establishments, { ...region, ...size }).map(({ id }) => id);
  // Half the height plus the margin is 0.02 + 0.01, so pins end at -23.47: -23.4701 is in,
  // -23.4699 is out. A height of zero lifts the limits.
  expect(ids()).toEqual(['edge', 'inside']);
  expect(ids({ latitudeDelta: 0 })).toEqual(['edge', 'above', 'left', 'inside']);
});
