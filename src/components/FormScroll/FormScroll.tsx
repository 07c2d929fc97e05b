import { type ReactNode, useRef } from 'react';
import { KeyboardAvoidingView, Platform, type ScrollView, View } from 'react-native';
import { ScreenScroll, type ScreenScrollProps } from '@/components/Screen';
import { useFieldInSight } from './useFieldInSight';

interface FormScrollProps extends ScreenScrollProps {
  /** Always visible below the scrolling part. */
  footer?: ReactNode;
}

/**
 * The scrolling page of a form. It keeps the field in use, and what is below it, above the keyboard.
 * Buttons can be pressed while the keyboard is open.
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
  // iPhones make room inside the scrolling part by themselves, but don't lift the footer.
  const isLifted = Platform.OS === 'android' || Boolean(footer);

  return (
    <KeyboardAvoidingView behavior="padding" enabled={isLifted} style={fill}>
      <ScreenScroll
        ref={page}
        isAboveBar={Boolean(footer)}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets={!isLifted}
        contentContainerStyle={grow}
        {...scroll}
      >
        <View ref={content} style={[grow, contentContainerStyle]}>
          {children}
        </View>
      </ScreenScroll>
      {footer}
    </KeyboardAvoidingView>
  );
};

const fill = { flex: 1 } as const;
const grow = { flexGrow: 1 } as const;
