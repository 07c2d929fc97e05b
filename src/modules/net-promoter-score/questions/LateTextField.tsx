import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LabelledField, type LabelledFieldProps } from '@/components/LabelledField';

interface LateTextFieldProps extends Pick<LabelledFieldProps, 'accessibilityLabel' | 'maxLength'> {
  value: string;
  onChange: (text: string) => void;
}

/** A field for several sentences. It shows typed text at once, even if the form gets it later. */
export const LateTextField = ({ value, onChange, ...field }: LateTextFieldProps) => {
  const [text, setText] = useState(value);
  return (
    <LabelledField
      {...field}
      multiline
      dense
      rows={3}
      autoCapitalize="sentences"
      autoCorrect
      spellCheck
      value={text}
      onChange={(typed) => {
        setText(typed);
        onChange(typed);
      }}
      style={styles.field}
    />
  );
};

const styles = StyleSheet.create({ field: { minHeight: 100, textAlignVertical: 'top' } });
