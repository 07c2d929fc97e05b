/*
 * Checks what getBalanceAccountGroupsId returns for different gateway answers, and when it also
 * sets the error state and shows a message. The provider under test sits inside a status context
 * whose addApiError is a mock, so its messages can be counted.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { getClient } from '@/services/graphql';
import { SnackBarContext, type Status, useStatus } from '@/services/status';
import { answerOperations } from '../../../test/gateway';
import { ProfileContextProvider, useProfileService } from '.';

const addApiError = jest.fn();
const client = getClient();

const Providers = ({ children }: PropsWithChildren) => {
  const status: Status = { ...useStatus(), addApiError };
  return (
    <SnackBarContext value={status}>
      <ApolloProvider client={client}>
        <ProfileContextProvider>{children}</ProfileContextProvider>
      </ApolloProvider>
    </SnackBarContext>
  );
};

// An id wins over an error: with '9' and a failed field there is no message. A missing wallet
// without an error is no failure either. The lost connection is reported because the 'all' error
// policy puts it in the result; the catch branch would give null silently.
test.each([
  ['a wallet', () => ({ data: { VornaWallet_balanceAccountGroups: { id: '9' } } }), '9', false],
  [
    'a wallet of which another field has failed',
    () => ({
      data: { VornaWallet_balanceAccountGroups: { id: '9', balanceAccountList: null } },
      errors: [{ message: 'Timeout' }],
    }),
    '9',
    false,
  ],
  ['no wallet', () => ({ data: { VornaWallet_balanceAccountGroups: null } }), null, false],
  ['a refusal', () => ({ data: null, errors: [{ message: 'Sem acesso' }] }), null, true],
  ['no connection', () => Promise.reject(new TypeError('Failed to fetch')), null, true],
])("the wallet's group with %s", async (_case, answer, group, hasFailed) => {
  // The mock is shared by the cases, so calls from an earlier failure would otherwise count here.
  addApiError.mockClear();
  answerOperations(answer);
  const { result } = renderHook(useProfileService, { wrapper: Providers });
  await act(async () => expect(await result.current[1].getBalanceAccountGroupsId()).toBe(group));

  // Without a failure the state stays undefined; false comes from resetProfileError, which is not
  // called here.
  expect(result.current[0].error).toBe(hasFailed ? true : undefined);
  expect(addApiError.mock.calls).toEqual(
    hasFailed ? [[{ message: 'Ooops, não foi possível acessar os dados do seu perfil.' }]] : [],
  );
});
