import type { PropsWithChildren } from 'react';
import { Keyboard, TouchableWithoutFeedback, View } from 'react-native';

/** Closes the keyboard when the user taps beside the fields. */
export const DismissKeyboard = ({ children }: PropsWithChildren) => (
  <TouchableWithoutFeedback
    onPress={() => Keyboard.dismiss()}
    accessible={false}
    testID="ui-component-dismiss-keyboard"
  >
    <View>{children}</View>
  </TouchableWithoutFeedback>
);
