/*
 * Connects the shared text field to React Final Form under the given name. Typed text passes
 * through the mask before the form stores it, and the stored value comes back as what the field
 * shows. The error is chosen on each render, with the taken value ahead of the form's own
 * validation.
 */
import { Field } from 'react-final-form';
import { StyleSheet, Text, View } from 'react-native';
import { fieldError } from '@/components/field';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { theme } from '@/theme';

/**
 * Value, onChange and error are left out because the form supplies them. Defaults such as
 * maxLength stand before the spread and can be overridden; the form's handlers and the styling
 * stand after it and cannot.
 */
interface RegisterFieldProps extends Omit<TextFieldCleanProps, 'value' | 'onChange' | 'error'> {
  name: string;
  label: string;
  /** Stands between the label and the field. */
  hint?: string;
  /** Turns what was typed into what the field shows. */
  mask?: (typed: string) => string;
  /** A value that another account has already. */
  taken?: string;
}

/** A field of the registration; it complains as soon as it was changed. */
export const RegisterField = ({
  name,
  label,
  hint,
  mask = asTyped,
  taken,
  ...field
}: RegisterFieldProps) => (
  <Field<string> name={name} parse={mask}>
    {({ input, meta }) => (
      <View>
        <Text style={styles.label}>{label}</Text>
        {hint ? <Text style={styles.hint}>{hint}</Text> : null}
        <TextFieldCleanComponent
          variant="outlined"
          autoCorrect={false}
          spellCheck={false}
          maxLength={80}
          {...field}
          value={input.value}
          onChange={input.onChange}
          onFocus={() => input.onFocus()}
          onBlur={() => input.onBlur()}
          error={input.value === taken ? TAKEN : meta.modified ? fieldError(meta) : undefined}
          style={styles.field}
          outlineStyle={styles.outline}
          outlineColor={palette.neutral[600]}
          underlineColorFocus={palette.primaryVorna.key}
          textFontColor={palette.neutral[900]}
          placeholderTextColor={palette.neutral[600]}
        />
      </View>
    )}
  </Field>
);

/**
 * Shown while the value equals taken, even in an untouched field. With taken 'abc', typing 'abcd'
 * hides it and going back to 'abc' shows it again. The comparison uses the masked value, so taken
 * has to be in masked form too.
 */
const TAKEN = 'Já está em uso em uma conta';

/**
 * Replaces the library's default parse, which turns an empty string into undefined; here a cleared
 * field stays an empty string.
 */
const asTyped = (typed: string) => typed;

const { palette, font, border } = theme.v2;

const styles = StyleSheet.create({
  label: {
    marginBottom: 8,
    fontFamily: font.family.medium,
    fontSize: font.size.bodySm,
    lineHeight: 20,
    color: palette.neutral[900],
  },
  hint: {
    marginTop: -4,
    marginBottom: 8,
    fontFamily: font.family.regular,
    fontSize: font.size.bodySm,
    lineHeight: 20,
    color: palette.neutral[700],
  },
  field: { height: 46 },
  outline: { borderRadius: border.radius.xs },
});
