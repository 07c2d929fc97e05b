import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import type { CompanyFeatureToggle } from '@/services/app-state';
import { useCompanyRules } from '@/services/beneficiary';
import { useNetworkFallbackQuery } from '@/services/graphql';
import type { ResultOf, VariablesOf } from '@/services/graphql/schemas';
import { useStatus } from '@/services/status';
import { type BoundRefundToken, keepBoundToken, readBoundToken } from './boundToken';
import { MUTATION_BIND_TOKEN, QUERY_REFUND_SCREEN_PARAMETER } from './documents';
import { handleRefundFailBindToken } from './events';

type Options = { variables: VariablesOf<typeof MUTATION_BIND_TOKEN> };

/**
 * Binds the session to a card, which the refund screens need, and learns what they may offer. A
 * binding counts for an hour.
 */
export function useRefund() {
  const client = useApolloClient();
  const { saveCompanyFeatureToggle } = useCompanyRules();
  const { addError } = useStatus();
  const [getParameters] = useNetworkFallbackQuery(QUERY_REFUND_SCREEN_PARAMETER);
  const [isTokenBounded, setIsTokenBounded] = useState(false);
  const [tokenData, setTokenData] = useState<BoundRefundToken>();
  const [refundScreenParametersParsed, setParameters] = useState<CompanyFeatureToggle>();

  const bind = useCallback(
    async (options: Options) => {
      const { data } = await client.mutate({ mutation: MUTATION_BIND_TOKEN, ...options });
      // The list may open: what else it offers follows.
      setIsTokenBounded(true);
      return keepBoundToken(data?.Refund_bindCurrentTokenToCard);
    },
    [client],
  );

  const bindToken = useCallback(
    async (options: Options) => {
      setIsTokenBounded(false);
      try {
        const token = (await readBoundToken()) ?? (await bind(options));
        setTokenData(token);
        saveCompanyFeatureToggle(allowRefund(Boolean(token.accessToken)));
      } catch {
        addError({ message: 'Houve um erro. Tente novamente mais tarde.', isVorna: true });
        const message = 'bindToken failed graphql';
        handleRefundFailBindToken({ risk: 'high', message, screen: 'initializing' });
        return setIsTokenBounded(true);
      }
      const { data } = await getParameters().catch(() => ({ data: undefined }));
      const parameters = data ? formatScreenParameter(data) : {};
      setParameters(parameters);
      saveCompanyFeatureToggle(parameters);
      setIsTokenBounded(true);
    },
    [bind, getParameters, saveCompanyFeatureToggle, addError],
  );

  return { bindToken, tokenData, isTokenBounded, refundScreenParametersParsed };
}

const allowRefund = (value: boolean): CompanyFeatureToggle => ({
  allowRefund: { name: 'allowRefund', value, description: 'Can use refund', type: 'BOOLEAN' },
});

const formatScreenParameter = ({
  Refund_screenParameters: parameters,
}: ResultOf<typeof QUERY_REFUND_SCREEN_PARAMETER>): CompanyFeatureToggle => ({
  requirePaymentAccount: {
    name: 'requirePaymentAccount',
    value: parameters?.requirePaymentAccount,
    description: 'Check if is required the payment account',
    type: 'BOOLEAN',
  },
  allowThirdPartyPaymentAccount: {
    name: 'allowThirdPartyPaymentAccount',
    value: parameters?.allowThirdPartyPaymentAccount,
    description: 'Checks whether the user can register an account for someone other than its owner',
    type: 'BOOLEAN',
  },
});
