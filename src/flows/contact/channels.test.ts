/*
 * Checks how partly filled settings become channels and hours, and which company counts as having
 * its own service.
 */
import { beneficiaryIsQuelba, sacAttendance, sacChannels } from './channels';

const whatsapp = { label: 'Enviar', description: 'Agora', rightLabel: 'Abrir', url: 'https://x' };
const phone = { capital: '4000 0000', otherLocations: '0800 000' };
const week = { hours: '7h às 22h', description: 'Segunda a sexta' };

// The expected titles also fix the order: chat, capital, other places. A group set to null and a
// group left out must both vanish without an error.
test.each([
  ['all of it', { whatsapp, phone }, ['Enviar', '4000 0000', '0800 000']],
  ['no phones', { whatsapp, phone: null }, ['Enviar']],
  ['no chat', { phone }, ['4000 0000', '0800 000']],
  ['nothing', {}, []],
])('settings with %s give only the channels that they contain', (_, sac, titles) => {
  expect(sacChannels(sac).map(({ title }) => title)).toEqual(titles);
});

test('days without hours are left out', () => {
  const weekend = { hours: '8h às 18h', description: 'Sábado' };
  expect(sacAttendance({ attendDays: { week, weekend } })).toEqual([week, weekend]);
  expect(sacAttendance({})).toEqual([]);
});

// The id '18' is the start of '180', so this case fails if the comparison ever accepts a partial
// match.
test.each([
  [{ group: { id: '180' } }, true],
  [{ group: { id: '18' } }, false],
  [{}, false],
])('whether the company %j has a customer service of its own: %p', (company, isOwn) => {
  expect(beneficiaryIsQuelba(company)).toBe(isOwn);
});
