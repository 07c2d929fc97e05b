import { StyleSheet, View } from 'react-native';
import { SafeArea } from '@/components/Screen';
import { theme } from '@/theme';
import { OnboardingComponent } from './OnboardingComponent';

export const OnboardingScreen = () => (
  <View style={styles.screen}>
    <SafeArea>
      <OnboardingComponent />
    </SafeArea>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.background.paper },
});
