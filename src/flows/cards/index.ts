export { CardHorizontalSkeleton, CardMinimalSkeleton, CardVerticalSkeleton } from './CardSkeleton';
export { formatCardNumber } from './formatCardNumber';
export { MemoizedCard } from './MemoizedCard';
export {
  tavelmiraPharmacyCard,
  tavelmiraVornaVerticalBackCard,
  tavelmiraVornaVerticalBlockedCard,
  tavelmiraVornaVerticalCard,
} from './pictures';
export {
  BottomSheetStatus,
  type CardPin,
  EditPasswordCard,
  TipRulesHelper,
} from './pin';
export { STATUS_ERROR, useCardToken } from './useCardToken';
export { virtualCardAddress } from './virtualCardAddress';
