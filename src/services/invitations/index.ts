export { sendInvitation, updateDependent } from './inviteDependent';
export { refusalText } from './refusalText';
export {
  type InvitedData,
  type InvitedField,
  isDataValid,
  isFieldValid,
  knownData,
  messageFor,
} from './rules';
export { withInvited } from './withInvited';
