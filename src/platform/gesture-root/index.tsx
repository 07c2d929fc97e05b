import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** On phones the gesture library needs this view around the app. Browsers don't need it. */
export const GestureRoot = (props: Props) => <View {...props} />;
