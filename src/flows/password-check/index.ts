export {
  BottomSheetPasswordValidation,
  type PasswordValidationProps,
} from './BottomSheetPasswordValidation';
