import { memo, type ReactElement, type Ref, useRef, useState } from 'react';
import {
  type TextInput as NativeTextInput,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TextInput, type TextInputProps } from 'react-native-paper';
import {
  type AutoComplete,
  asText,
  autoCompleteType,
  filledLetters,
  keepCaret,
  loginKeyboard,
  outlinedLetters,
  splitFieldStyle,
} from '@/components/field';
import { logEvent } from '@/services/analytics';
import { theme } from '@/theme';
import { emailOrCpf, NO_LOGIN } from './emailOrCpf';
import { FieldMessage } from './FieldMessage';

const { palette, v2 } = theme;

/** A field with this placeholder is for an e-mail address or a CPF, and adds the mask to a CPF. */
const EMAIL_OR_CPF = 'Digite seu e-mail ou CPF';

type InputProps = Omit<
  TextInputProps,
  | 'ref'
  | 'value'
  | 'onChange'
  | 'onChangeText'
  | 'error'
  | 'mode'
  | 'style'
  | 'theme'
  | 'autoComplete'
>;

export interface TextFieldCleanProps extends InputProps {
  ref?: Ref<NativeTextInput>;
  /** The text. Without it the field keeps the typed text itself. */
  value?: unknown;
  /** Shows the value without changes. A missing value is an empty text. */
  preserveValueType?: boolean;
  /** Always shows `value`, even if it is missing. */
  preferOnBlur?: boolean;
  name?: string;
  onChange?: (text: string) => void;
  variant?: 'filled' | 'outlined';
  /** The error message below the field. With `true` the field is only marked as wrong. */
  error?: string | boolean;
  helperText?: string;
  autocomplete?: AutoComplete;
  required?: boolean;
  readOnly?: boolean;
  rows?: number;
  style?: StyleProp<TextStyle>;
  /** The style of the input itself, in place of `style`. */
  textFieldStyle?: StyleProp<TextStyle>;
  customBorder?: StyleProp<ViewStyle>;
  /** Shown before the input. */
  icon?: ReactElement;
  /** Shown above the right end of the input. */
  inputAdornment?: ReactElement;
  underlineColorFocus?: string;
  textFontColor?: string;
  placeholderFontColor?: string;
  /** The colour of the outline and the label of a wrong field. */
  errorColor?: string;
  /** The test id of the whole field. `testID` is for the input alone. */
  fieldTestID?: string;
}

/** The app's text field, used with `value` and `onChange`. In forms use `FieldText` or `FormField`. */
export const TextFieldCleanComponent = memo(function TextFieldCleanComponent({
  value,
  preserveValueType = false,
  preferOnBlur = false,
  onChange,
  placeholder,
  label,
  variant = 'filled',
  error,
  helperText,
  autocomplete,
  required = false,
  readOnly = false,
  rows,
  style,
  textFieldStyle,
  customBorder,
  icon,
  inputAdornment,
  underlineColorFocus = '#B6C9D7',
  textFontColor = '#082E48',
  placeholderFontColor = '#B6C9D7',
  errorColor,
  fieldTestID = 'componentUITextFieldCleanNative',
  accessibilityLabel,
  importantForAccessibility = 'yes',
  contentStyle,
  ...input
}: TextFieldCleanProps) {
  const [own, setOwn] = useState(input.defaultValue ?? '');
  const login = useRef(NO_LOGIN);
  const keepsOwn = value === undefined && !preserveValueType && !preferOnBlur;
  const takesLogin = placeholder === EMAIL_OR_CPF;
  const { place, shared, look } = splitFieldStyle(style);

  const handOn = (text: string) => {
    setOwn(text);
    onChange?.(text);
  };
  const handOnLogin = (changed: string) => {
    login.current = emailOrCpf(changed, login.current);
    logEvent('login_campo_input', { tipo_input: login.current.kind });
    handOn(login.current.text);
  };

  return (
    <View testID={fieldTestID} style={[styles.container, place, shared, customBorder]}>
      <View style={[styles.row, shared]}>
        {icon && <View style={styles.icon}>{icon}</View>}
        <TextInput
          {...(variant === 'filled' ? filledLetters : outlinedLetters)}
          {...(takesLogin && loginOptions)}
          {...(input.secureTextEntry !== undefined && passwordKeyboard)}
          {...input}
          value={keepsOwn ? own : asText(value)}
          aria-required={required || undefined}
          aria-invalid={Boolean(error) || undefined}
          onChange={keepCaret}
          onChangeText={takesLogin ? handOnLogin : handOn}
          label={label}
          placeholder={placeholder}
          mode={variant === 'filled' ? 'flat' : 'outlined'}
          error={Boolean(error)}
          editable={!readOnly && input.editable !== false}
          autoComplete={autoCompleteType(autocomplete ?? (takesLogin ? 'username' : undefined))}
          numberOfLines={rows ?? input.numberOfLines}
          accessibilityLabel={accessibilityLabel ?? spokenLabel(label, placeholder)}
          importantForAccessibility={importantForAccessibility}
          style={[styles.input, textFieldStyle ?? look]}
          contentStyle={[inputAdornment && besideAdornment, contentStyle]}
          theme={{
            colors: {
              background: palette.common.white,
              primary: underlineColorFocus,
              placeholder: placeholderFontColor || palette.grey.main,
              text: textFontColor,
              error: errorColor ?? v2.palette.supportDanger[500],
            },
          }}
        />
        {inputAdornment && (
          <View
            style={[
              styles.adornment,
              variant !== 'filled' && label ? styles.belowLabel : undefined,
            ]}
          >
            {inputAdornment}
          </View>
        )}
      </View>
      <FieldMessage error={typeof error === 'string' ? error : undefined} helperText={helperText} />
    </View>
  );
});

const loginOptions = {
  keyboardType: loginKeyboard,
  autoCapitalize: 'none',
  autoCorrect: false,
  spellCheck: false,
} as const;

/** For all fields with `secureTextEntry`, because a password can also be typed while it is visible. */
const passwordKeyboard = { autoCapitalize: 'none', autoCorrect: false, spellCheck: false } as const;

const spokenLabel = (label: TextInputProps['label'], placeholder?: string) =>
  typeof label === 'string' && label ? label : placeholder;

/** A plain object, because in browsers the library's padding would override one of a style sheet. */
const besideAdornment = { paddingRight: 56 };

const styles = StyleSheet.create({
  container: { width: '100%' },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  icon: { paddingLeft: '5%' },
  input: { flex: 1 },
  adornment: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 16,
    zIndex: 1,
    justifyContent: 'center',
  },
  /** The space for the label on the upper edge of the outline. */
  belowLabel: { paddingTop: 6 },
});
