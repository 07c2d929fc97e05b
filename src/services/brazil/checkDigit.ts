/** Calculates the check digit of an access key or a CNPJ (modulus 11). */
export function checkDigit(digits: string) {
  // The weights are 2 to 9 from right to left, then 2 to 9 again.
  const sum = [...digits]
    .reverse()
    .reduce((total, digit, at) => total + Number(digit) * (2 + (at % 8)), 0);
  const rest = sum % 11;
  return rest < 2 ? 0 : 11 - rest;
}
