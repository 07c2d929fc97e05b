/*
 * Fixes the two rules that `MyBenefit` relies on: which address is taken from a parameter, and
 * which list of texts a group gets.
 */
import { findUrlInText, handleCompanyBenefits } from './companyBenefits';

test.each([
  ['Veja ^https://a.example/regras^ aqui', 'https://a.example/regras'],
  ['^https://a.example^ e ^https://b.example^', 'https://a.example'],
  ['^"https://a.example"^', undefined],
  ['^"a"^https://b.example^', 'https://b.example'],
  ['https://a.example', undefined],
  ['^^', undefined],
  ['', undefined],
])('the parameter %j contains the address %j', (text, address) => {
  expect(findUrlInText(text)).toBe(address);
});

// The id counts as the same group whether it is text or a number. The first section for group 41
// has no title, hence undefined.
test.each([
  ['41', 9, undefined],
  [41, 9, undefined],
  ['52', 6, 'O cartão'],
  [undefined, 6, 'O cartão'],
])('people of group %j get %i sections', (groupId, count, first) => {
  const texts = handleCompanyBenefits(groupId);
  expect([texts.length, texts[0]?.title]).toEqual([count, first]);
});
