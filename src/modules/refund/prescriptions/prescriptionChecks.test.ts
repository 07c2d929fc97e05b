import { filterOptions } from './filterOptions';
import { findProblem, type PrescriptionValues } from './prescriptionChecks';

const good: PrescriptionValues = {
  prescriptionDate: '10/03/2026',
  medicalAdviceNumber: '12345',
  uf: { id: '25', name: 'SP', description: 'São Paulo' },
  hasProducts: true,
};

/** Midnight in the time zone of the tests. */
const day = (text: string) => new Date(`${text}T00:00:00`).toISOString();

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-20T22:30:00') });
});

const window = (days: number) =>
  `A receita deve ter no máximo ${days} dias e não pode ser mais recente que a data atual.`;

test.each([
  // In the order in which the errors are shown. In each case all later fields are wrong, too.
  [{ prescriptionDate: '' }, 'Por favor entre com a data da receita.'],
  [{ prescriptionDate: '1/3/2026' }, 'Por favor entre com uma data válida na data da receita.'],
  [{ prescriptionDate: '31/02/2026' }, 'Por favor entre com uma data válida na data da receita.'],
  [{ prescriptionDate: '21/03/2026' }, window(365)],
  [{}, 'Nenhum estado foi selecionado.'],
  [{ uf: good.uf }, 'Número de conselho inválido.'],
  [{ uf: good.uf, medicalAdviceNumber: '1' }, 'Nenhum produto foi selecionado.'],
  [{ ...good, prescriptionDate: '20/03/2026' }, undefined],
])('%j: %s', (given, problem) => {
  const typed = { description: 'São Paulo' };
  const values = { ...good, uf: typed, medicalAdviceNumber: '', hasProducts: false, ...given };
  expect(findProblem(values, { purchaseDate: day('2026-03-15'), oldest: 365 })).toBe(problem);
});

test.each([
  // day of the prescription, time of the purchase, allowed days, is it valid
  ['10/03/2025', day('2026-03-10'), 365, true],
  ['10/03/2025', new Date('2026-03-10T00:00:01').toISOString(), 365, false],
  ['09/03/2025', day('2026-03-10'), 365, false],
  ['09/04/2024', day('2026-03-10'), 730, true],
  ['09/03/2024', day('2026-03-10'), 730, false],
])('a prescription of %s for a purchase of %s within %i days: %s', (date, purchase, days, fits) => {
  const values = { ...good, prescriptionDate: date };
  expect(findProblem(values, { purchaseDate: purchase, oldest: days })).toBe(
    fits ? undefined : window(days),
  );
});

test.each([
  ['sao', ['São Paulo']],
  ['Rio', ['Rio de Janeiro', 'Rio Grande do Norte', 'Rio Grande do Sul']],
  ['Ma', ['Mato Grosso do Sul', 'Amapá']],
  // No name begins with the text in lower case, so the order of the names stays.
  ['ma', ['Amapá', 'Mato Grosso do Sul']],
  // Phone keyboards add a blank after a suggestion.
  ['SP ', ['São Paulo', 'Espírito Santo']],
  ['pa', ['Pará', 'Amapá', 'Paraíba']],
  ['x', []],
  ['', ['Rio Grande do Sul', 'São Paulo', 'Paraná']],
])('"%s" offers %j', (text, offered) => {
  const states = [
    ...['Rio Grande do Sul RS', 'São Paulo SP', 'Paraná PR', 'Pará PA', 'Rio de Janeiro RJ'],
    ...['Paraíba PB', 'Rio Grande do Norte RN', 'Mato Grosso do Sul MS', 'Amapá AP'],
    'Espírito Santo ES',
  ].map((state) => ({ name: state.slice(0, -3), abbrev: state.slice(-2) }));
  expect(filterOptions(text, states).map(({ name }) => name)).toEqual(offered);
});
