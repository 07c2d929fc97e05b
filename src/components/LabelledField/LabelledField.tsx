import { StyleSheet, View } from 'react-native';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

export interface LabelledFieldProps extends TextFieldCleanProps {
  /** Shown above the field. */
  label?: string;
  /** Shown between the label and the field. */
  hint?: string;
}

/** The text field of the new interface, with its label above. */
export const LabelledField = ({ label, hint, ...field }: LabelledFieldProps) => (
  <View>
    {label ? (
      <VornaText kind="label" style={styles.label}>
        {label}
      </VornaText>
    ) : null}
    {hint ? (
      <VornaText kind="secondary" tone="quiet" style={styles.hint}>
        {hint}
      </VornaText>
    ) : null}
    <TextFieldCleanComponent
      variant="outlined"
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      maxLength={80}
      accessibilityLabel={label}
      style={styles.field}
      contentStyle={styles.text}
      outlineStyle={styles.outline}
      outlineColor={palette.neutral[600]}
      underlineColorFocus={palette.primaryVorna.key}
      textFontColor={palette.neutral[900]}
      placeholderTextColor={palette.neutral[600]}
      {...field}
    />
  </View>
);

const { palette, font, border } = theme.v2;

const styles = StyleSheet.create({
  label: { marginBottom: 8 },
  hint: { marginTop: -4, marginBottom: 8 },
  field: { height: 48 },
  text: { fontFamily: font.family.regular },
  outline: { borderRadius: border.radius.xs },
});
