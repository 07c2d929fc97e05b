/*
 * Frames the slides with the paper background and a safe area, and pads the bottom by the device's
 * inset so the content keeps clear of the lower edge.
 */
import { StyleSheet, View } from 'react-native';
import { SafeArea, useInsets } from '@/components/Screen';
import { theme } from '@/theme';
import { OnboardingComponent } from './OnboardingComponent';

export const OnboardingScreen = () => {
  const { bottom } = useInsets();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <SafeArea>
        <OnboardingComponent />
      </SafeArea>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.background.paper },
});
