import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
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
  return <BackButton htmlColor={color} onPress={goBack} />;
};
