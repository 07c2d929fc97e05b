import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform, StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { isMotionReduced } from '@/components/motion';
import { theme } from '@/theme';

/** The look and animation of all stacks. Screens with their own header hide the one of the stack. */
export const stackOptions: NativeStackNavigationOptions = {
  // In browsers an empty title would still be a heading for screen readers.
  headerTitle: Platform.OS === 'web' ? () => null : '',
  headerTitleStyle: {
    fontFamily: theme.v2.font.family.medium,
    fontSize: theme.v2.font.size.title4,
  },
  headerShadowVisible: false,
  headerStyle: { backgroundColor: theme.navigator.default.colors.background },
  headerBackVisible: false,
  headerLeft: ({ canGoBack, tintColor }) => (canGoBack ? <HeaderBack color={tintColor} /> : null),
  contentStyle: { backgroundColor: theme.navigator.default.colors.background },
  // A getter, so that it is read again each time a screen opens.
  get animation() {
    return isMotionReduced() ? 'fade' : 'slide_from_right';
  },
};

const HeaderBack = ({ color }: { color: string | undefined }) => {
  const { goBack } = useNavigation();
  return (
    <View style={styles.back}>
      <BackButton htmlColor={color} onPress={goBack} />
    </View>
  );
};

const styles = StyleSheet.create({
  // On phones the header adds this space itself.
  back: { marginLeft: Platform.OS === 'web' ? 16 : 0 },
});
