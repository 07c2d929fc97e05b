import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform, StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { isMotionReduced } from '@/components/motion';
import { theme } from '@/theme';

/** How every stack looks and moves; screens that draw their own top area hide the header. */
export const stackOptions: NativeStackNavigationOptions = {
  headerTitle: '',
  headerTitleStyle: {
    fontFamily: theme.v2.font.family.medium,
    fontSize: theme.v2.font.size.title4,
  },
  headerShadowVisible: false,
  headerStyle: { backgroundColor: theme.navigator.default.colors.background },
  headerBackVisible: false,
  headerLeft: ({ canGoBack, tintColor }) => (canGoBack ? <HeaderBack color={tintColor} /> : null),
  contentStyle: { backgroundColor: theme.navigator.default.colors.background },
  // Asked for at each opening.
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
  // On phones the bar itself leaves this room.
  back: { marginLeft: Platform.OS === 'web' ? 16 : 0 },
});
