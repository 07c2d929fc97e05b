import { useRef } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type ScrollViewProps,
  View,
} from 'react-native';
import { useFieldInSight } from './useFieldInSight';

/**
 * The scrolling page of a form. The keyboard covers neither the field in use nor what is below it,
 * and a tap on a button counts while the keyboard is open.
 */
export const FormScroll = ({ contentContainerStyle, children, ...scroll }: ScrollViewProps) => {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  useFieldInSight(page, content);

  return (
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} style={fill}>
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={grow}
        {...scroll}
      >
        <View ref={content} style={[grow, contentContainerStyle]}>
          {children}
        </View>
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

const fill = { flex: 1 } as const;
const grow = { flexGrow: 1 } as const;
