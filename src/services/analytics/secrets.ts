const SECRET = /token|password|verifier|secret|^authorization(code)?$|^code$|^pin$/i;

/** Names of counters, such as "password_prompt_count", whose values are no secrets. */
const COUNT = /(_c|C)ount$/;

/** Whether a value is a small number. Events may have numbers as texts. */
const isSmallNumber = (value: unknown) => /^\d{1,3}$/.test(String(value));

/** All digits of a card number except the last four. Purchase codes are made from card numbers. */
const CARD_NUMBER = /(?<!\d)\d{12,15}(?=\d{4}(?!\d))/g;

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

/** Hides all digits in a text from outside, which may contain numbers of cards, PINs or documents. */
export const withoutDigits = (text: string): string => text.replace(/\d/g, '•');

/** Writes a failure as JSON for the log: its code, its message and its other values without secrets. */
export function describeFailure(failure: unknown): string {
  if (!(failure instanceof Object)) return String(failure);
  const code = 'code' in failure ? failure.code : undefined;
  const message = 'message' in failure ? failure.message : undefined;
  return JSON.stringify({ code, message, ...withoutSecrets(failure) });
}

function copyOf(value: unknown): unknown {
  if (typeof value === 'string') return value.replace(CARD_NUMBER, '•');
  if (Array.isArray(value)) return value.map(copyOf);
  return value instanceof Object && Object.getPrototypeOf(value) === Object.prototype
    ? withoutSecrets(value)
    : value;
}
