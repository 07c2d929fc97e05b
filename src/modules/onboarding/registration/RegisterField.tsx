import { Field } from 'react-final-form';
import { StyleSheet } from 'react-native';
import { fieldError } from '@/components/field';
import { LabelledField, type LabelledFieldProps } from '@/components/LabelledField';

interface RegisterFieldProps extends Omit<LabelledFieldProps, 'value' | 'onChange' | 'error'> {
  name: string;
  /** Turns what was typed into what the field shows. */
  mask?: (typed: string) => string;
  /** A value that another account has already. */
  taken?: string;
}

/** A field of the registration; it complains as soon as it was changed. */
export const RegisterField = ({ name, mask = asTyped, taken, ...field }: RegisterFieldProps) => (
  <Field<string> name={name} parse={mask}>
    {({ input, meta }) => (
      <LabelledField
        style={styles.field}
        {...field}
        value={input.value}
        onChange={input.onChange}
        onFocus={() => input.onFocus()}
        onBlur={() => input.onBlur()}
        error={input.value === taken ? TAKEN : meta.modified ? fieldError(meta) : undefined}
      />
    )}
  </Field>
);

const styles = StyleSheet.create({ field: { height: 46 } });

const TAKEN = 'Já está em uso em uma conta';

const asTyped = (typed: string) => typed;
