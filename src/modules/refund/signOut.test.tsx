/*
 * Checks that two refund screens send no further requests after the session is left, by comparing
 * the sandbox's request log before and after.
 */
import { act, waitFor } from '@testing-library/react-native';
import { leaveSession } from '@/services/leave-session';
import { wait } from '@/services/timing';
import { renderSignedIn } from '../../../test/renderSignedIn';

test.each([
  ['refund/my-refunds', 'Refund_refundRequests'],
  ['refund/instructions-refund', 'Refund_termsOfAccept'],
] as const)('%s asks nothing for whoever has signed out', async (screen, operation) => {
  const { sandbox } = await renderSignedIn('529.982.247-25', {
    name: 'refund',
    params: { screen },
  });
  await waitFor(async () => expect(await sandbox.requests(operation)).not.toEqual([]));
  // Gives the screen's remaining requests time to be logged, since a late one would make the
  // comparison fail.
  await act(() => wait(500));
  const asked = await sandbox.log('request');

  await act(() => leaveSession());
  await act(() => wait(300));
  expect(await sandbox.log('request')).toEqual(asked);
});
