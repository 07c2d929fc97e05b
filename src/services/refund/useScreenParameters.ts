import { useCallback } from 'react';
import type { CompanyFeatureToggle } from '@/services/app-state';
import { useCompanyRules } from '@/services/beneficiary';
import { useSendQuery } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { QUERY_REFUND_SCREEN_PARAMETER } from './documents';

/** Loads the company's rules about bank accounts, which the screens then read as its other rules. */
export function useScreenParameters() {
  const { companyFeatureToggle, saveCompanyFeatureToggle } = useCompanyRules();
  const run = useSendQuery(QUERY_REFUND_SCREEN_PARAMETER);
  const { requirePaymentAccount: known, allowThirdPartyPaymentAccount } = companyFeatureToggle;

  /** Gives the rules, without those that could not be loaded. */
  const loadParameters = useCallback(async (): Promise<CompanyFeatureToggle> => {
    const answer = await run({ variables: {} }).catch(() => undefined);
    const parameters = {
      // If this answer has failed, these are the data of the last good one.
      ...(answer?.data && !answer.error && formatScreenParameter(answer.data)),
      ...(answer?.incomplete && withoutFailed(formatScreenParameter(answer.incomplete))),
    };
    saveCompanyFeatureToggle(parameters);
    return parameters;
  }, [run, saveCompanyFeatureToggle]);

  return {
    areKnown: known !== undefined && allowThirdPartyPaymentAccount !== undefined,
    loadParameters,
    /** Whether a request needs a bank account. Undefined if that can't be found out. */
    async needsAccount() {
      const rule = known ?? (await loadParameters()).requirePaymentAccount;
      return rule && Boolean(rule.value);
    },
  };
}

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

/** Leaves out the rules that have failed, which are null. */
const withoutFailed = (rules: CompanyFeatureToggle): CompanyFeatureToggle =>
  Object.fromEntries(Object.entries(rules).filter(([, { value }]) => typeof value === 'boolean'));
