import { KeyboardAvoidingView, Platform, ScrollView, type ScrollViewProps } from 'react-native';

/**
 * The scrolling page of a form. The keyboard covers neither the field in use nor what is below it,
 * and a tap on a button counts while the keyboard is open.
 */
export const FormScroll = ({ contentContainerStyle, ...scroll }: ScrollViewProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} style={fill}>
    <ScrollView
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={[grow, contentContainerStyle]}
      {...scroll}
    />
  </KeyboardAvoidingView>
);

const fill = { flex: 1 } as const;
const grow = { flexGrow: 1 } as const;
