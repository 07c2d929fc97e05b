export { FourDotsIcon } from './FourDotsIcon';
export { GenericMark } from './GenericMark';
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
