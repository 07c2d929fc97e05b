const SECRET = /token|password|verifier|secret|^authorization(code)?$|^code$|^pin$/i;

/** Names of counters, such as "password_prompt_count", whose values are no secrets. */
const COUNT = /(_c|C)ount$/;

/** Whether a value is a small number. Events may have numbers as texts. */
const isSmallNumber = (value: unknown) => /^\d{1,3}$/.test(String(value));

/**
 * All digits of a card number except the last four. Purchase codes are made from card numbers. The digits
 * behind a decimal point are none: positions have as many.
 */
const CARD_NUMBER = /(?<!\d|\d\.)\d{12,15}(?=\d{4}(?!\d))/g;

/**
 * Copies a value without tokens, codes, passwords and PINs, at any depth, and with only the last digits
 * of card numbers.
 */
export function withoutSecrets(value: object): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name, member]) => !SECRET.test(name) || (COUNT.test(name) && isSmallNumber(member)))
      .map(([name, member]) => [name, copyOf(member)]),
  );
}

/** Hides all but the last digits of card numbers in a text. */
export const withoutCardNumbers = (text: string): string => text.replace(CARD_NUMBER, '•');

/** Hides all digits in a text from outside, which may contain numbers of cards, PINs or documents. */
export const withoutDigits = (text: string): string => text.replace(/\d/g, '•');

/** Writes a failure as JSON for the log: its code, its message and its other values without secrets. */
export function describeFailure(failure: unknown): string {
  if (!(failure instanceof Object)) return withoutCardNumbers(String(failure));
  return JSON.stringify({ ...reasonOf(failure), ...withoutSecrets(failure) });
}

/** The code and the message of a failure. An error doesn't list them among its values. */
const reasonOf = (failure: { code?: unknown; message?: unknown }) => ({
  code: failure.code,
  message: copyOf(failure.message),
});

function copyOf(value: unknown): unknown {
  if (typeof value === 'string') return withoutCardNumbers(value);
  if (Array.isArray(value)) return value.map(copyOf);
  if (value instanceof Error) return reasonOf(value);
  return value instanceof Object && Object.getPrototypeOf(value) === Object.prototype
    ? withoutSecrets(value)
    : value;
}
