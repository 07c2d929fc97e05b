export { useCompanyRules, useCompanyRulesByAppBenefits, useExtractRules } from './accessors';
export * from './rules';
