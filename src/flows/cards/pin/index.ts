export { BottomSheetStatus } from './BottomSheetStatus';
export { type CardPin, EditPasswordCard } from './EditPasswordCard';
export { FieldPassword } from './FieldPassword';
export { FieldText } from './FieldText';
export { TipRulesHelper } from './TipRulesHelper';
