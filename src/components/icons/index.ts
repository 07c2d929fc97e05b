export { FourDotsIcon } from './FourDotsIcon';
export { IconTile } from './IconTile';
export {
  AttentionIcon,
  DocumentIcon,
  ErrorIcon,
  SendEmailIcon,
  SuccessIcon,
  TermsAndPoliciesIcon,
} from './messageIcons';
export { ThemedIcon } from './ThemedIcon';
