import { useAppState } from '@/services/app-state';

/** The company's switches by name. */
export const useCompanyRules = () => {
  const { companyFeatureToggle, saveCompanyFeatureToggle } = useAppState();
  return { companyFeatureToggle, saveCompanyFeatureToggle };
};

export const useCompanyRulesByAppBenefits = () => {
  const { companyFirebaseParameters, saveCompanyFirebaseParameters } = useAppState();
  return { companyFirebaseParameters, saveCompanyFirebaseParameters };
};

/** What the last pharmacy statement says may be shown. */
export const useExtractRules = () => {
  const { extractFeatureToggle, saveExtractFeatureToggle } = useAppState();
  return { extractFeatureToggle, saveExtractFeatureToggle };
};
