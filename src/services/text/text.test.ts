/*
 * Checks the text helpers for names, masks, e-mail addresses, passwords and PINs against fixed
 * inputs. Many helpers that turn one text into another share a single table of function, input and
 * result; the others have tests of their own. Many cases sit right at a border, such as seven or
 * eight counted characters, so a failure shows which rule has moved. The tests share no state and
 * can run in any order.
 */
import {
  allFirstLettersUpperCase,
  clearWhiteSpaces,
  convertArrayToObject,
  getAlphanumericOnly,
  initials,
  isUrl,
  isValidEmail,
  isValueEmpty,
  maskCard,
  maskDigits,
  normalize,
  normalizeSlug,
  numberWithZeroLeft,
  passwordCardHasMinimumLength,
  passwordCardHasNumberSequence,
  passwordCardHasNumberSequenceContinuous,
  passwordCardIsBirthDate,
  passwordContainsOnlySpecialChars,
  passwordHasMinimumLength,
  shortName,
  trimEmail,
  uuid,
} from '.';

/**
 * Gives maskDigits the one-argument form that the table below calls. The mask has eight places, so
 * '31122026 9' loses its blank and its ninth digit. A slash appears only when a digit follows it,
 * so '31' stays '31'.
 */
const asDay = (text?: string | null) => maskDigits(text ?? '', '99/99/9999');

it.each([
  [allFirstLettersUpperCase, 'JOSÉ DA SILVA', 'José Da Silva'],
  [allFirstLettersUpperCase, 'ÚRSULA maria-clara ávila', 'Úrsula Maria-clara Ávila'],
  [allFirstLettersUpperCase, undefined, undefined],
  [initials, 'Maria da Silva', 'MS'],
  [initials, 'Érica Ávila', 'EA'],
  [initials, 'Ângela', 'Ân'],
  [initials, ' Maria Silva', ''],
  [initials, 'Maria ', 'M'],
  [initials, '  ', '  '],
  [shortName, 'Maria da Silva', 'Maria Silva'],
  [shortName, 'Maria ', 'Maria '],
  [shortName, undefined, ''],
  [normalize, ' Jose\u0301 ', 'José'],
  [normalizeSlug, ' Plano--de Saúde (SP)! ', 'plano-de-saude-sp'],
  [maskCard, '60000000000000012', '6000 0000 0000 0001 2'],
  [maskCard, '60000', '6000 0'],
  [maskCard, null, ''],
  [asDay, '31', '31'],
  [asDay, '31/1', '31/1'],
  [asDay, '31122026 9', '31/12/2026'],
  [clearWhiteSpaces, ' a \n  b ', 'a b'],
  [getAlphanumericOnly, 'ab-12 ç', 'ab12'],
])('%p of %p is %p', (write, text, expected) => {
  expect(write(text)).toBe(expected);
});

it('writes numbers in two digits', () => {
  // map also passes the index and the list, which must not change the result. 12 stays a number,
  // and both 0 and undefined give a single '0'.
  expect([7, 12, 0, '5', undefined].map(numberWithZeroLeft)).toEqual(['07', 12, '0', '05', '0']);
});

// Only the form counts: 999 passes inside the brackets, while a one-letter ending, two dots in a
// row or a blank outside quotes are refused.
it.each([
  ['ana.maria@tavelmira.com.br', true],
  ['ANA+1@x-y.CO', true],
  ['"a b"@x.com', true],
  ['ana@[10.0.0.999]', true],
  ['ana@tavelmira.c', false],
  ['ana..maria@x.com', false],
  ['ana maria@x.com', false],
  ['ana@x.com ', false],
  ['ana@x@y.com', false],
  ['@x.com', false],
  ['', false],
])('the e-mail %p is valid: %p', (text, expected) => {
  expect(isValidEmail(text)).toBe(expected);
});

it('removes blanks around a complete e-mail address, but not while one is typed', () => {
  expect([' ana@x.com\n', 'ana '].map(trimEmail)).toEqual(['ana@x.com', 'ana ']);
});

it('knows addresses and empty values', () => {
  expect(['HTTPS://a', 'http:/a', ' http://a', 'ftp://a'].filter(isUrl)).toEqual(['HTTPS://a']);
  // A Date has no enumerable keys of its own, so it counts as empty, as {} does.
  expect([null, ' \n', {}, [], new Date()].every(isValueEmpty)).toBe(true);
  // 0 and false are values, and a key or an element counts even if it holds undefined or an empty
  // text.
  expect([0, false, 'a', { a: undefined }, ['']].some(isValueEmpty)).toBe(false);
});

it('keeps the later of two elements with one key', () => {
  const first = { name: 'a', value: 1 };
  const later = { name: 'a', value: 2 };
  expect(convertArrayToObject([first, later], 'name')).toEqual({ a: later });
});

it('makes new identifiers of the stored form', () => {
  expect(uuid()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(uuid()).not.toBe(uuid());
});

describe('passwords', () => {
  it('count letters and digits alone', () => {
    // Twelve characters, but only seven letters and digits. The next password has eight and
    // passes.
    expect(passwordHasMinimumLength('Abcde12!@#$%')).toBe(false);
    expect(passwordHasMinimumLength('Abcde123')).toBe(true);
    expect(passwordCardHasMinimumLength('12-3')).toBe(false);
    expect(passwordContainsOnlySpecialChars('a_ 1')).toBe(false);
    expect(passwordContainsOnlySpecialChars('abc!')).toBe(true);
  });

  // Only equal neighbours are a repeat, so 1231 has none. Counting up doesn't go on from 9 to 0,
  // so 7890 is no run.
  it.each([
    { pin: '1101', repeats: true, counts: false },
    { pin: '1231', repeats: false, counts: false },
    { pin: '1223', repeats: true, counts: false },
    { pin: '1234', repeats: false, counts: true },
    { pin: '6789', repeats: false, counts: true },
    { pin: '7890', repeats: false, counts: false },
    { pin: '4321', repeats: false, counts: false },
    { pin: '123', repeats: false, counts: false },
  ])('the PIN $pin repeats a digit: $repeats, counts up: $counts', ({ pin, repeats, counts }) => {
    expect(passwordCardHasNumberSequence(pin)).toBe(repeats);
    expect(passwordCardHasNumberSequenceContinuous(pin)).toBe(counts);
  });

  it('refuse the birth date as a PIN, read as it is written', () => {
    const isBirthDate = (birth?: string) => (pin: string) => passwordCardIsBirthDate(pin, birth);
    // For 7 March 1984, day and month in either order, month with short year (0384) and the full
    // year are refused, but day with short year (0784) is not.
    const pins = ['0703', '0307', '0384', '1984', '0784', '0803', '0603'];
    const refused = ['0703', '0307', '0384', '1984'];
    expect(pins.filter(isBirthDate('1984-03-07'))).toEqual(refused);
    // Midnight in UTC is still 6 March west of Greenwich. Read as local time there, it would
    // refuse 0603 and let 0703 through.
    expect(pins.filter(isBirthDate('1984-03-07T00:00:00.000Z'))).toEqual(refused);
    expect(pins.filter(isBirthDate(undefined))).toEqual([]);
  });
});
