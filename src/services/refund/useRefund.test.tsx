/*
 * Makes a component hand out `bindToken`, has the service refuse two bindings in a row, and checks
 * that both calls give false while the person sees a single message.
 */
import { act, screen } from '@testing-library/react-native';
import { renderSignedIn } from '../../../test/renderSignedIn';
import { useRefund } from './useRefund';

let bind: ReturnType<typeof useRefund>['bindToken'];

const Asker = () => {
  bind = useRefund().bindToken;
  return null;
};

test('a refusal is shown once to a shortcut and to the list that it opens', async () => {
  const refusal = { operation: 'Refund_bindCurrentTokenToCard', status: 500 };
  const { sandbox } = await renderSignedIn(
    '529.982.247-25',
    { name: 'refund' },
    {
      screen: Asker,
      async before(services) {
        // One refusal is queued for each of the two calls below.
        await services.control('answer', refusal);
        await services.control('answer', refusal);
      },
    },
  );
  // On a busy machine more time could pass than the message stays.
  jest.useFakeTimers();
  const variables = { cardNumber: '6371000002010100' };
  expect(await act(() => bind({ variables }))).toBe(false);
  expect(await act(() => bind({ variables }))).toBe(false);
  // Two requests mean that the second call didn't share the first one's answer, so it is the time
  // limit in `useRefund` that holds back its message.
  expect(await sandbox.requests(refusal.operation)).toHaveLength(2);
  expect(screen.getAllByText('Houve um erro. Tente novamente mais tarde.')).toHaveLength(1);
});
