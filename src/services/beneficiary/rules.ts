/*
 * Answers which functions the app offers for the company in use and what it shows. Rules on
 * company parameters go through `useIsOn`, those on the extract through `useIsShown`, and two
 * rules also consult the remote configuration. As hooks, they must run in the same order on each
 * drawing, so never call them in a condition.
 */
import type { ExtractFeatureToggle } from '@/services/app-state';
import { getJsonRC } from '@/services/firebase';
import { useCompanyRules, useExtractRules } from './accessors';
import { useBeneficiaryService } from './BeneficiaryContext';
import { isSubsidized, type ParameterName } from './companyFlags';

// These rules are hooks, although some names don't begin with "use": they read shared state.

export const IsAllowSendPrescription = () => useIsOn('PermiteDigitalizacaoApp');

export const IsEnablePreUploadPrescriptions = () => {
  // Read before the `&&` below, because a hook behind it would be skipped whenever the
  // configuration is not active.
  const hasNewApi = useIsOn('NovaApiReceitas');
  return getJsonRC<{ active?: unknown }>('prescription', {}).active === true && hasNewApi;
};

export const IsAllowedToUseToken = () => useIsOn('ExigeToken');

export const IsAllowedToUseRefund = () => {
  // Both values are read first: in `a || b`, the second hook would not run once the first is true.
  const isAllowedByCompany = useIsOn('PermiteReembolso');
  const isAllowedByRefunds = useIsOn('allowRefund');
  return isAllowedByCompany || isAllowedByRefunds;
};

export const useIsRequiredPaymentAccount = () => useIsOn('requirePaymentAccount');

export const useIsAllowedUseThirdPartyPaymentAccount = () =>
  useIsOn('allowThirdPartyPaymentAccount');

export const ShowBalance = () => useIsShown('showBalance');

export const ShowLimit = () => useIsShown('showLimit');

export const ShowRenewDate = () => useIsShown('showRenewDate');

/**
 * The list names the groups without a subsidy, so with an empty list a company that is present
 * counts as subsidized.
 */
export const ShowSubsidized = () => {
  const [{ company }] = useBeneficiaryService();
  return isSubsidized(company, getJsonRC('specific_rules_by_company', []));
};

/** Every value that is not empty means "on", even the text "false". */
const useIsOn = (name: ParameterName) =>
  Boolean(useCompanyRules().companyFeatureToggle[name]?.value);

const useIsShown = (name: keyof ExtractFeatureToggle) =>
  Boolean(useExtractRules().extractFeatureToggle[name]);
