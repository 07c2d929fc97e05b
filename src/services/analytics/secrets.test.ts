import { withoutSecrets } from './secrets';

test('leaves secrets out at any depth, and nothing else', () => {
  const card = { cardId: '7', pin: '4821', errorCode: '2' };
  const input = { access_token: 'a', newPassword: 'b', code_verifier: 'c', Authorization: 'd' };
  const counts = { password_prompt_count: 3, token_count: 'abc', tokenAccount: 7 };
  expect(withoutSecrets({ screen: 'card', cards: [card], input, ...counts })).toEqual({
    screen: 'card',
    password_prompt_count: 3,
    cards: [{ cardId: '7', errorCode: '2' }],
    input: {},
  });
});
