export { adapterVornaBenfits, adapterVornaBenfitsV2 } from './balanceItems';
export { changeCardStatus, useWalletCardStatus } from './cardStatus';
export * from './documents';
export { resetCardPin } from './resetCardPin';
export { useCardDetails } from './useCardDetails';
export { askCardsAhead, useCardsByAccountHolder } from './useCardsByAccountHolder';
export { useIncentiveBalance } from './useIncentiveBalance';
export { expectBalances, useVornaBenefitsBalance } from './useVornaBenefitsBalance';
export {
  askExtractAhead,
  type ExtractRequest,
  readExtract,
  useVornaBenefitsExtract,
} from './useVornaBenefitsExtract';
