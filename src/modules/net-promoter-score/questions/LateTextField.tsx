import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LabelledField, type LabelledFieldProps } from '@/components/LabelledField';

interface LateTextFieldProps extends Pick<LabelledFieldProps, 'accessibilityLabel' | 'maxLength'> {
  value: string;
  onChange: (text: string) => void;
}

/** Room for some sentences. The form may take them late: what is typed shows at once. */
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
