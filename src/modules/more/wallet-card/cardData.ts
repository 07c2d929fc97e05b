/** What the issuer's page shows of a virtual card, as it writes it. */
export type CardData = { number: string; cvv: string; expiryDate: string };

/**
 * Runs in the page and sends its fields: at once if they are filled, and at each change. The page is
 * another company's: what it lacks is sent as an empty text.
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

/** More than any field of a card takes, with whatever the page writes between its digits. */
const LONGEST = 64;

/** The fields of a message; nothing of one that is something else, or that has no number yet. */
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
