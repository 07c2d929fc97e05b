export { CardHorizontalSkeleton } from './CardHorizontalSkeleton';
export { CardMinimalSkeleton } from './CardMinimalSkeleton';
export { CardVerticalSkeleton } from './CardVerticalSkeleton';
export { useUprightCard } from './cardSizes';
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
  FieldPassword,
  FieldText,
  TipRulesHelper,
} from './pin';
export { useCardToken } from './useCardToken';
export { virtualCardAddress } from './virtualCardAddress';
