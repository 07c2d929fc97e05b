import { useEffect, useRef } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type ScrollViewProps,
  TextInput,
  View,
} from 'react-native';

/**
 * The scrolling page of a form. The keyboard covers neither the field in use nor what is below it,
 * and a tap on a button counts while the keyboard is open.
 */
export const FormScroll = ({ contentContainerStyle, children, ...scroll }: ScrollViewProps) => {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);

  useEffect(() => {
    // The systems lift a field just above the keyboard, which hides the button below it.
    const liftField = () => {
      const field: HostField | null = TextInput.State.currentlyFocusedInput();
      if (!field || !content.current) return;
      field.measureLayout(content.current, (_, top) => {
        page.current?.scrollTo({ y: Math.max(0, top - ROOM_ABOVE_FIELD) });
      });
    };
    // On Android the page has its new height a little later.
    const subscription = Keyboard.addListener('keyboardDidShow', () => setTimeout(liftField, 100));
    return () => subscription.remove();
  }, []);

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

type HostField = ReturnType<typeof TextInput.State.currentlyFocusedInput>;

const ROOM_ABOVE_FIELD = 96;

const fill = { flex: 1 } as const;
const grow = { flexGrow: 1 } as const;
