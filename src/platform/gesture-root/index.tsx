import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** What gestures are recognised in. A browser recognises its own. */
export const GestureRoot = (props: Props) => <View {...props} />;
