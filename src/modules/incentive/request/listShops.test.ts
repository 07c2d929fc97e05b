/*
 * Pins how shop names are trimmed, merged and joined, and that an empty name becomes "Farmácia".
 */
import { listShops } from './listShops';

test.each([
  ['Drogaria Sol', ['Drogaria Sol ', 'Drogaria Sol']],
  ['Drogaria Sol e Farmácia', ['Drogaria Sol', '']],
  ['Drogaria Sol, Drogaria Lua e Farmácia', ['Drogaria Sol', 'Drogaria Lua', '', 'Drogaria Sol']],
])('shops are listed as "%s"', (expected, shops) => {
  expect(listShops(shops)).toBe(expected);
});
