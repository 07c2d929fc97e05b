export { BottomSheetStatus } from './BottomSheetStatus';
export { type CardPin, EditPasswordCard } from './EditPasswordCard';
export { TipRulesHelper } from './TipRulesHelper';
