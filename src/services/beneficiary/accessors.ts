import { useAppState } from '@/services/app-state';

/** The parameters of the company by name, which turn features on. */
export const useCompanyRules = () => {
  const { companyFeatureToggle, saveCompanyFeatureToggle } = useAppState();
  return { companyFeatureToggle, saveCompanyFeatureToggle };
};

export const useCompanyRulesByAppBenefits = () => {
  const { companyFirebaseParameters, saveCompanyFirebaseParameters } = useAppState();
  return { companyFirebaseParameters, saveCompanyFirebaseParameters };
};

/** Which parts of the pharmacy statement may be shown, as its last answer said. */
export const useExtractRules = () => {
  const { extractFeatureToggle, saveExtractFeatureToggle } = useAppState();
  return { extractFeatureToggle, saveExtractFeatureToggle };
};
