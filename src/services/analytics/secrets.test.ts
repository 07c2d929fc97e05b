/*
 * Checks which members `withoutSecrets` drops by their names and which card numbers it shortens
 * inside texts.
 */
import { withoutSecrets } from './secrets';

test('leaves secrets out at any depth, and nothing else', () => {
  // `errorCode` stays because "code" is a secret only as the whole name.
  const card = { cardId: '7', pin: '4821', errorCode: '2' };
  const input = { access_token: 'a', newPassword: 'b', code_verifier: 'c', Authorization: 'd' };
  // Only the first is a counter with a small number: 'abc' is no number, and `tokenAccount` ends
  // in a lower-case "count" without an underscore.
  const counts = { password_prompt_count: 3, token_count: 'abc', tokenAccount: 7 };
  expect(withoutSecrets({ screen: 'card', cards: [card], input, ...counts })).toEqual({
    screen: 'card',
    password_prompt_count: 3,
    cards: [{ cardId: '7', errorCode: '2' }],
    input: {},
  });
});

test('tells of card numbers only how they end', () => {
  const variables = '{"cardNumber":"6037990000001234"}';
  const others = { at: '1893456000000', latitude: '-3.7261647269187894' };
  expect(withoutSecrets({ cardNumber: '6037990000001234', variables, ...others })).toEqual({
    cardNumber: '•1234',
    variables: '{"cardNumber":"•1234"}',
    ...others,
  });
});
