import { withoutSecrets } from './secrets';

test('leaves secrets out at any depth, and nothing else', () => {
  const card = { cardId: '7', pin: '4821', errorCode: '2' };
  const input = { access_token: 'a', newPassword: 'b', code_verifier: 'c', Authorization: 'd' };
  expect(withoutSecrets({ screen: 'card', cards: [card], input })).toEqual({
    screen: 'card',
    cards: [{ cardId: '7', errorCode: '2' }],
    input: {},
  });
});
