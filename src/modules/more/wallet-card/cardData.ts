/** A virtual card's data, written as on the issuer's page. */
export type CardData = { number: string; cvv: string; expiryDate: string };

/**
 * Runs inside the issuer's page and sends the card's data to the app: at once if the page shows them
 * already, and after each change. If the page lacks a field, the script sends an empty text for it.
 */
export const monitoringCardChange = `(() => {
  const ids = { number: 'card-number-formated', cvv: 'card-cvv', expiryDate: 'card-expiry-date' };
  const read = (id) => document.getElementById(id)?.innerHTML ?? '';
  const send = () => {
    const fields = Object.entries(ids).map(([name, id]) => [name, read(id)]);
    window.ReactNativeWebView.postMessage(JSON.stringify(Object.fromEntries(fields)));
  };
  const code = document.getElementById(ids.cvv);
  if (!code) return;
  if (code.textContent.trim()) send();
  const everything = { attributes: true, childList: true, characterData: true, subtree: true };
  new MutationObserver(send).observe(code, everything);
})()`;

/** Longer texts can't be a field of a card, even with blanks or markup between the digits. */
const LONGEST = 64;

/** Reads the card's data from a message of the page. Undefined if the message has no card number. */
export function readCardData(message: string): CardData | undefined {
  try {
    const { number, cvv, expiryDate }: Record<string, unknown> = Object(JSON.parse(message));
    const isField = (field: unknown): field is string =>
      typeof field === 'string' && field.length <= LONGEST;
    if (!isField(number) || !isField(cvv) || !isField(expiryDate)) return undefined;
    return /\d/.test(number) ? { number, cvv, expiryDate } : undefined;
  } catch {
    return undefined;
  }
}
