/*
 * Checks both ends of the channel between the issuer's page and the app: the parser that takes a
 * message, and the script that sends it, run here against a fake page.
 */
import { monitoringCardChange, readCardData } from './cardData';

const data = { number: '5067 2200 0000 7001', cvv: '507', expiryDate: '01/30' };

test.each([
  ['the three fields', data, data],
  ['more than them', { ...data, bank: '1' }, data],
  ['fields that are no texts', { ...data, cvv: 507 }, undefined],
  ['too little', { number: data.number }, undefined],
  ['too much', { ...data, cvv: '5'.repeat(500) }, undefined],
  ['empty fields', { number: '', cvv: '', expiryDate: '' }, undefined],
  ['nothing', null, undefined],
])('a message with %s gives the card data or nothing', (_, message, taken) => {
  expect(readCardData(JSON.stringify(message))).toEqual(taken);
  // The surplus brace makes the same message invalid JSON, so each row also proves that a parse
  // error gives undefined and doesn't throw.
  expect(readCardData(`${JSON.stringify(message)}}`)).toBeUndefined();
});

test('the script sends data that the page shows already, and does not fail if fields are missing', () => {
  const send = (ids: Record<string, string>) => {
    const sent: string[] = [];
    const page = {
      // An id that isn't given yields false here, where a browser yields null. The script's `?.`
      // and `??` turn both into an empty text.
      getElementById: (id: string) => id in ids && { innerHTML: ids[id], textContent: ids[id] },
    };
    class MutationObserver {
      observe() {}
    }
    const window = { ReactNativeWebView: { postMessage: (text: string) => sent.push(text) } };
    // The script names these three as globals. As parameters of the new function they are replaced
    // by the fakes.
    new Function('document', 'window', 'MutationObserver', monitoringCardChange)(
      page,
      window,
      MutationObserver,
    );
    return sent.map((text) => JSON.parse(text));
  };
  expect(send({ 'card-cvv': '507' })).toEqual([{ number: '', cvv: '507', expiryDate: '' }]);
  // The element exists but its code is still empty, so the script only starts to observe it.
  expect(send({ 'card-cvv': '' })).toEqual([]);
  expect(send({})).toEqual([]);
});
