import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import type { CompanyFeatureToggle } from '@/services/app-state';
import { useCompanyRules } from '@/services/beneficiary';
import { useNetworkFallbackQuery } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { useStatus } from '@/services/status';
import { type BindingOptions, type BoundRefundToken, bindSession } from './boundToken';
import { QUERY_REFUND_SCREEN_PARAMETER } from './documents';
import { handleRefundFailBindToken } from './events';
import { REFUND_FAILURE } from './failure';

/** When a failure was last shown, in milliseconds since 1970. */
let shownAt = 0;
/** A shortcut binds the session, and right after it the list of refunds that it opens. */
const MOMENT = 5000;

/**
 * Binds the session to a card, as the refund service demands, and loads what the company allows. A
 * binding is valid for an hour.
 */
export function useRefund() {
  const client = useApolloClient();
  const { saveCompanyFeatureToggle } = useCompanyRules();
  const { addError } = useStatus();
  const getParameters = useNetworkFallbackQuery(QUERY_REFUND_SCREEN_PARAMETER);
  const [isTokenBounded, setIsTokenBounded] = useState(false);
  const [tokenData, setTokenData] = useState<BoundRefundToken>();
  const [refundScreenParametersParsed, setParameters] = useState<CompanyFeatureToggle>();

  const loadParameters = useCallback(async () => {
    const { data } = await getParameters({ variables: {} }).catch(() => ({ data: undefined }));
    const parameters = data ? formatScreenParameter(data) : {};
    setParameters(parameters);
    saveCompanyFeatureToggle(parameters);
    setIsTokenBounded(true);
  }, [getParameters, saveCompanyFeatureToggle]);

  /** Gives whether the session is bound; what the screens may offer follows. */
  const bindToken = useCallback(
    async (options: BindingOptions) => {
      setIsTokenBounded(false);
      const isShown = Math.abs(Date.now() - shownAt) < MOMENT;
      const { bound, isShared } = bindSession(client, options);
      try {
        const { token, isStored } = await bound;
        saveCompanyFeatureToggle(allowRefund(Boolean(token.accessToken)));
        setTokenData(token);
        if (!isStored) setIsTokenBounded(true);
        loadParameters();
        return true;
      } catch {
        setIsTokenBounded(true);
        if (isShared || isShown) return false;
        shownAt = Date.now();
        addError({ message: REFUND_FAILURE, isVorna: true });
        const message = 'bindToken failed graphql';
        handleRefundFailBindToken({ risk: 'high', message, screen: 'initializing' });
        return false;
      }
    },
    [client, loadParameters, saveCompanyFeatureToggle, addError],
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
