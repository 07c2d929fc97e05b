/*
 * Joins a react-native-paper input to a form field and shows an error or a hint below it. Typed
 * text goes to the form at once, or with `preferOnBlur` stays in local state until the focus
 * leaves. The error from `meta` is used twice, under different conditions: once to mark the input
 * as wrong and once to choose the message below.
 */
import {
  cloneElement,
  isValidElement,
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useState,
} from 'react';
import {
  type TextInput as NativeTextInput,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { HelperText, TextInput, type TextInputProps } from 'react-native-paper';
import {
  type AutoComplete,
  asText,
  autoCompleteType,
  type FieldInput,
  type FieldMeta,
  fieldError,
  filledLetters,
  keepCaret,
  outlinedLetters,
} from '@/components/field';
import { LiveMessage } from '@/components/LiveMessage';
import { theme } from '@/theme';

const { palette } = theme;

/**
 * Leaves out the library props that this component sets or redefines, so that `mode`, for example,
 * can't contradict `variant`.
 */
type InputProps = Omit<
  TextInputProps,
  | 'ref'
  | 'value'
  | 'onChange'
  | 'onChangeText'
  | 'onBlur'
  | 'error'
  | 'mode'
  | 'style'
  | 'autoComplete'
>;

export interface TextInputFieldProps extends InputProps {
  ref?: Ref<NativeTextInput>;
  /** The `input` that the form library's `Field` gives. */
  input?: FieldInput;
  meta?: FieldMeta;
  /**
   * Without a value the field is outlined; only "filled" gives the flat look.
   */
  variant?: 'filled' | 'outlined';
  autocomplete?: AutoComplete;
  required?: boolean;
  readOnly?: boolean;
  rows?: number;
  /** The form gets the text only when the field loses the focus. */
  preferOnBlur?: boolean;
  /** Shows an error even before the user has touched the field. */
  displayError?: boolean;
  /**
   * Called after the form's own handler, with the same text. With `preferOnBlur` it runs on blur,
   * even when the text hasn't changed.
   */
  onChange?: (text: string) => void;
  onBlur?: () => void;
  helperText?: string;
  style?: StyleProp<TextStyle>;
  bgcolor?: string;
  borderRadius?: number;
  icon?: ReactElement<SizedProps>;
  inputAdornment?: ReactElement<SizedProps>;
}

/**
 * The props that an icon or adornment must accept, because `cloneElement` sets its size and
 * `roomAbove` reads its child.
 */
interface SizedProps {
  width?: number;
  height?: number;
  children?: ReactNode;
}

/** A text field for the form library's `Field`. */
export const TextInputField = memo(function TextInputField({
  input = {},
  meta = {},
  label,
  variant,
  autocomplete,
  required = false,
  readOnly = false,
  rows,
  preferOnBlur = false,
  displayError = false,
  onChange,
  onBlur,
  helperText,
  style,
  bgcolor = '#FFF',
  borderRadius,
  icon,
  inputAdornment,
  contentStyle,
  ...others
}: TextInputFieldProps) {
  // Takes the form's value on the first render only, so with `preferOnBlur` a later reset by the
  // form doesn't change the shown text.
  const [kept, setKept] = useState(() => asText(input.value));
  const error = fieldError(meta);
  // An error counts as due once the field was touched or a submit failed, so a failed submit also
  // reveals errors in fields that nobody visited.
  const judged = Boolean(meta.touched || meta.submitFailed);
  // A due error replaces the hint; otherwise the hint stays.
  const message = (judged && error) || helperText;
  // `displayError` affects the marking alone. An untouched field with an error and a hint is then
  // marked as wrong, while the line below still shows the hint.
  const isWrong = Boolean(error) && (judged || displayError);

  const handOn = (text: string) => {
    input.onChange?.(text);
    onChange?.(text);
  };
  // Hands on the kept text before reporting the blur, so that the form has the new value when it
  // handles the blur.
  const leave = () => {
    if (preferOnBlur) handOn(kept);
    input.onBlur?.();
    onBlur?.();
  };

  // The spread of `others` comes after the spoken label and the password options, which a caller
  // can therefore replace, but before the value, the handlers and the error state, which a caller
  // can't.
  return (
    <View testID="componentUITextFieldNative" style={[styles.container, { borderRadius }]}>
      <View>
        <TextInput
          {...(variant === 'filled' ? filledLetters : outlinedLetters)}
          accessibilityLabel={typeof label === 'string' ? label : others.placeholder}
          {...(others.secureTextEntry !== undefined && passwordKeyboard)}
          {...others}
          aria-required={required || undefined}
          aria-invalid={isWrong || undefined}
          value={preferOnBlur ? kept : asText(input.value)}
          onChange={keepCaret}
          onChangeText={preferOnBlur ? setKept : handOn}
          onFocus={(event) => {
            // Both handlers are called here, because this prop replaces the `onFocus` that came in
            // with `others`.
            input.onFocus?.();
            others.onFocus?.(event);
          }}
          onBlur={leave}
          label={label}
          mode={variant === 'filled' ? 'flat' : 'outlined'}
          error={isWrong}
          editable={!readOnly && others.editable !== false}
          autoComplete={autoCompleteType(autocomplete)}
          numberOfLines={rows ?? others.numberOfLines}
          style={[{ backgroundColor: bgcolor }, icon && styles.besideIcon, style]}
          contentStyle={[inputAdornment && besideAdornment, contentStyle]}
        />
        {icon && <View style={styles.icon}>{cloneElement(icon, ADORNMENT_SIZE)}</View>}
        {inputAdornment && (
          <View style={[styles.adornment, { top: roomAbove(inputAdornment) }]}>
            {cloneElement(inputAdornment, ADORNMENT_SIZE)}
          </View>
        )}
      </View>
      {message ? (
        <LiveMessage
          spoken={(judged && error) || undefined}
          accessibilityRole={judged && error ? 'alert' : undefined}
        >
          {judged && error ? (
            <HelperText type="error">{message}</HelperText>
          ) : (
            <HelperText type="info" style={{ color: palette.grey.dark }}>
              {message}
            </HelperText>
          )}
        </LiveMessage>
      ) : null}
    </View>
  );
});

/**
 * Gives the distance of the adornment from the top. A single child element with a height of 24
 * gives 24 - 3 = 21. Text, several children, or a child without a height give 12.
 */
function roomAbove({ props }: ReactElement<SizedProps>): number {
  const height = isValidElement<SizedProps>(props.children) && props.children.props.height;
  return height ? height - 3 : 12;
}

/**
 * Overrides the width and height of the icon or adornment itself. The size of its children stays,
 * and that is the one `roomAbove` looks at.
 */
const ADORNMENT_SIZE: SizedProps = { width: 20, height: 20 };

/** For all fields with `secureTextEntry`, because a password can also be typed while it is visible. */
const passwordKeyboard = { autoCapitalize: 'none', autoCorrect: false, spellCheck: false } as const;

/** A plain object, because in browsers the library's padding would override one of a style sheet. */
const besideAdornment = { paddingRight: 48 };

/**
 * The icon and the adornment are positioned absolutely over the input, so the text needs its own
 * padding to keep clear of them.
 */
const styles = StyleSheet.create({
  container: { width: '100%', position: 'relative' },
  icon: { position: 'absolute', top: 8, left: 16, zIndex: 10 },
  /** Leaves 4 points between the icon and the text, which has a padding of 14 itself. */
  besideIcon: { paddingLeft: 26 },
  adornment: { position: 'absolute', right: 16, zIndex: 10 },
});
