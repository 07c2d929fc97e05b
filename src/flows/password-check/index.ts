export { BottomSheetPasswordValidation } from './BottomSheetPasswordValidation';
