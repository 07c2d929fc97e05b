/*
 * Connects a plain text input to a form field, with two ways for the text to travel. Normally the
 * form holds the text, and each change goes straight to it. With `preferOnBlur` the component
 * holds the text in its own state and hands it on when the focus leaves. In both cases `formatter`
 * runs first, so the form only gets formatted text from typing.
 */
import { memo, type Ref, useState } from 'react';
import {
  type BlurEvent,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
} from 'react-native';
import { Box } from '@/components/Box';
import { asText, type FieldInput, type FieldMeta, fieldError, keepCaret } from '@/components/field';
import { LiveMessage } from '@/components/LiveMessage';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

const { palette, typography, space } = theme;

export interface TextFieldBlankProps
  extends Pick<
    TextInputProps,
    | 'placeholder'
    | 'maxLength'
    | 'keyboardType'
    | 'onSubmitEditing'
    | 'autoFocus'
    | 'autoCapitalize'
    | 'returnKeyType'
    | 'accessibilityLabel'
    | 'accessibilityHint'
  > {
  ref?: Ref<TextInput>;
  /** The `input` that the form library's `Field` gives. */
  input?: FieldInput;
  meta?: FieldMeta;
  /** Changes the typed text, for example to add a mask. */
  formatter?: (text: string) => string;
  /** The form gets the text only when the field loses the focus. */
  preferOnBlur?: boolean;
  /**
   * Gets the formatted text, right after the form does. With `preferOnBlur` that happens on blur,
   * even if nothing was typed.
   */
  onChange?: (text: string) => void;
  onBlur?: (text: string) => void;
  style?: StyleProp<TextStyle>;
}

/** A large text field without borders. After a refusal it shows the error below. */
export const TextFieldBlank = memo(function TextFieldBlank({
  input = {},
  meta = {},
  formatter,
  preferOnBlur = false,
  onChange,
  onBlur,
  autoCapitalize = 'none',
  style,
  ...others
}: TextFieldBlankProps) {
  const { width } = useWindowDimensions();
  // Read from the form on the first render only. With `preferOnBlur`, a value that the form sets
  // later doesn't appear in the field.
  const [kept, setKept] = useState(() => asText(input.value));
  const shown = preferOnBlur ? kept : asText(input.value);
  // All three are needed: a required field that was left empty and never changed is still
  // pristine, so it shows no error here even after a failed submit.
  const refused = meta.touched && meta.submitFailed && !meta.pristine;
  const error = refused ? fieldError(meta) : undefined;

  const handOn = (text: string) => {
    input.onChange?.(text);
    onChange?.(text);
  };
  // The formatter sees typed text only; the value that the form starts with is shown as it is.
  const change = (typed: string) => {
    const text = formatter ? formatter(typed) : typed;
    if (preferOnBlur) setKept(text);
    else handOn(text);
  };
  const leave = (event: BlurEvent) => {
    // The text has to reach the form before `input.onBlur` below, so that the form already holds
    // it when it hears that the field was left.
    if (preferOnBlur) handOn(kept);
    onBlur?.(shown);
    input.onBlur?.(event);
  };

  // `others` is spread early, so the props after it can't be replaced by the caller.
  return (
    <Box display="flex" alignItems="center" justifyContent="center">
      <TextInput
        accessibilityLabel={others.placeholder}
        {...others}
        // The letters are large already, and the whole number has to fit.
        maxFontSizeMultiplier={1.4}
        aria-invalid={Boolean(error) || undefined}
        testID="componentUITextFieldBlank"
        value={shown}
        onChange={keepCaret}
        onChangeText={change}
        onFocus={() => input.onFocus?.()}
        onBlur={leave}
        autoCapitalize={autoCapitalize}
        autoCorrect={false}
        textBreakStrategy="simple"
        underlineColorAndroid="transparent"
        placeholderTextColor={palette.grey.main}
        style={[
          styles.input,
          {
            color: error ? palette.error.main : palette.primary.main,
            fontSize: typography.h3.fontSize,
            fontFamily: typography.fontFamilyRegular,
          },
          style,
        ]}
      />
      {error && (
        <LiveMessage
          spoken={error}
          style={[
            styles.banner,
            { width, marginTop: space.margin.xl, backgroundColor: palette.error.main },
          ]}
        >
          <TheText color="white" weight="bold" align="center">
            {error}
          </TheText>
        </LiveMessage>
      )}
    </Box>
  );
});

const styles = StyleSheet.create({
  input: {
    width: '100%',
    minHeight: 48,
    textAlign: 'center',
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  banner: { position: 'absolute', bottom: 0, left: 0, padding: 16 },
});
