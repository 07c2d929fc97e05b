export { FourDotsIcon } from './FourDotsIcon';
export { GenericMark } from './GenericMark';
export { IconTile } from './IconTile';
export { KellmarkIcon } from './KellmarkIcon';
export {
  AttentionIcon,
  DocumentIcon,
  ErrorIcon,
  SendEmailIcon,
  SuccessIcon,
  TermsAndPoliciesIcon,
} from './messageIcons';
export { ReceiptDiscount } from './ReceiptDiscount';
export { ThemedIcon } from './ThemedIcon';
