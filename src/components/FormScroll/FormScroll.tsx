import { type ReactNode, useRef } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type ScrollViewProps,
  View,
} from 'react-native';
import { useFieldInSight } from './useFieldInSight';

interface FormScrollProps extends ScrollViewProps {
  /** Stays in sight below the page. */
  footer?: ReactNode;
}

/**
 * The scrolling page of a form. The keyboard covers neither the field in use nor what is below it,
 * and a tap on a button counts while the keyboard is open.
 */
export const FormScroll = ({
  contentContainerStyle,
  children,
  footer,
  ...scroll
}: FormScrollProps) => {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  useFieldInSight(page, content);
  // An iPhone makes room inside of the page by itself, but lifts nothing that stands below it.
  const isLifted = Platform.OS === 'android' || Boolean(footer);

  return (
    <KeyboardAvoidingView behavior="padding" enabled={isLifted} style={fill}>
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets={!isLifted}
        contentContainerStyle={grow}
        {...scroll}
      >
        <View ref={content} style={[grow, contentContainerStyle]}>
          {children}
        </View>
      </ScrollView>
      {footer}
    </KeyboardAvoidingView>
  );
};

const fill = { flex: 1 } as const;
const grow = { flexGrow: 1 } as const;
