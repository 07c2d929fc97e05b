/** The digit that checks others by modulus 11, in access keys as in a CNPJ. */
export function checkDigit(digits: string) {
  // From right to left the weights run from 2 to 9, again and again.
  const sum = [...digits]
    .reverse()
    .reduce((total, digit, at) => total + Number(digit) * (2 + (at % 8)), 0);
  const rest = sum % 11;
  return rest < 2 ? 0 : 11 - rest;
}
