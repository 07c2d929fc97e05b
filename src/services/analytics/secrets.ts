const SECRET = /token|password|verifier|secret|^authorization(code)?$|^code$|^pin$/i;

/** How often something happened is no secret, as in "password_prompt_count". */
const COUNT = /(_c|C)ount$/;

/** Events carry their numbers as texts. */
const isSmallNumber = (value: unknown) => /^\d{1,3}$/.test(String(value));

/** Purchase codes are made from a card's number, so only its last digits are told. */
const CARD_NUMBER = /(?<!\d)\d{12,15}(?=\d{4}(?!\d))/g;

/**
 * A copy without the members, at any depth, that hold a token, code, verifier, password or PIN, and
 * without whole card numbers.
 */
export function withoutSecrets(value: object): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name, member]) => !SECRET.test(name) || (COUNT.test(name) && isSmallNumber(member)))
      .map(([name, member]) => [name, copyOf(member)]),
  );
}

/** A text from outside without the numbers that it may repeat: of cards, PINs, documents. */
export const withoutDigits = (text: string): string => text.replace(/\d/g, '•');

/** A failure as JSON for the log: its own code and message, and what else it says in the open. */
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
