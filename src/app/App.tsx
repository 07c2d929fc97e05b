/*
 * Shows the configured `APIS_SSO_API` setting as plain text.
 */
import { Text, View } from 'react-native';
import { settings } from '@/settings';

export const App = () => (
  <View>
    <Text>{settings.APIS_SSO_API}</Text>
  </View>
);
