export { useFocusEffect, useIsFocused } from '@react-navigation/native';
export {
  type FamilyCard,
  getBeneficiaryFamilyInfo,
  getBeneficiaryFirstName,
  getCardLastNumbers,
} from './familyCards';
export { profileConfig, type SettingRow } from './profileConfig';
export { type Navigation, useNavigation } from './useNavigation';
export { type CurrentRoute, useRoute } from './useRoute';
export { useRouteContext } from './useRouteContext';
