/*
 * Serves the page for the card named in a token's claims. The handler finds the card, derives the
 * number and codes from its masked number, and gives `page` two fillings, which the page's script
 * writes one after the other.
 */
import { HttpError, htmlPage, type Route } from '../../router';
import { checkToken } from '../../tokens';

/**
 * The page of the card issuer that shows the number of a virtual card. Only this page has the number. It
 * fills its fields a moment after loading, and changes the security code a moment later.
 */
export const cardPage: Route = {
  method: 'GET',
  path: '/virtual-card/',
  handle({ query }, { people }) {
    const check = checkToken('card', query.get('token') ?? undefined);
    // A failed check has no `claims`, so a bad token and a card that no longer exists end in the
    // same 401.
    const card =
      'claims' in check &&
      people
        .flatMap(({ wallet }) => wallet?.cards ?? [])
        .find(({ id }) => id === check.claims.card);
    if (!card) throw new HttpError(401, 'The card token is missing, invalid or expired');

    // The lookbehind matches after every fourth character, also at the end, hence the `trim`.
    // 506722******7001 becomes "5067 2200 0000 7001".
    const number = card.maskedPan
      .replaceAll('*', '0')
      .replace(/(?<=^(?:.{4})+)/g, ' ')
      .trim();
    // For 7001 this is 49007 % 900 = 407, so the page shows 506 and then 507. The final code lies
    // between 100 and 999 and has three digits.
    const code = (Number(card.maskedPan.slice(-4)) * 7) % 900;
    const fields = { 'card-number-formated': number, 'card-expiry-date': card.expirationDate };
    return htmlPage(page([{ ...fields, 'card-cvv': code + 99 }, { 'card-cvv': code + 100 }]));
  },
};

/**
 * The fillings are written after 300 and 600 milliseconds. Their keys must be ids of elements
 * below, or the script fails.
 */
const page = (fillings: Record<string, string | number>[]): string => `<!doctype html>
<html lang="pt-BR">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Cartão virtual</title>
<style>
  body { margin: 0; padding: 16px 24px; color: #00201e; font: 14px/20px system-ui, sans-serif; }
  dl { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; margin: 0; }
  div:first-child { grid-column: 1 / 3; }
  dd { margin: 0; min-height: 28px; font-size: 20px; line-height: 28px; font-weight: 600; }
</style>
</head>
<body>
<dl>
  <div><dt>Número</dt><dd id="card-number-formated"></dd></div>
  <div><dt>CVV</dt><dd id="card-cvv"></dd></div>
  <div><dt>Validade</dt><dd id="card-expiry-date"></dd></div>
</dl>
<script>
  ${JSON.stringify(fillings)}.forEach((filling, at) => setTimeout(() => {
    for (const id in filling) document.getElementById(id).textContent = filling[id];
  }, 300 * (at + 1)));
</script>
</body>
</html>`;
