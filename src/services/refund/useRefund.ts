import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import type { CompanyFeatureToggle } from '@/services/app-state';
import { useCompanyRules } from '@/services/beneficiary';
import { useStatus } from '@/services/status';
import { type BindingOptions, type BoundRefundToken, bindSession } from './boundToken';
import { handleRefundFailBindToken } from './events';
import { REFUND_FAILURE } from './failure';
import { useScreenParameters } from './useScreenParameters';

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
  const { areKnown: areParametersKnown, loadParameters } = useScreenParameters();
  const [isTokenBounded, setIsTokenBounded] = useState(false);
  const [tokenData, setTokenData] = useState<BoundRefundToken>();
  const [refundScreenParametersParsed, setParameters] = useState<CompanyFeatureToggle>();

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
        loadParameters().then((parameters) => {
          setParameters(parameters);
          setIsTokenBounded(true);
        });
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

  return {
    bindToken,
    tokenData,
    isTokenBounded,
    refundScreenParametersParsed,
    areParametersKnown,
  };
}

const allowRefund = (value: boolean): CompanyFeatureToggle => ({
  allowRefund: { name: 'allowRefund', value, description: 'Can use refund', type: 'BOOLEAN' },
});
