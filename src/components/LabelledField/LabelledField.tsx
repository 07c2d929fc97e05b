import { StyleSheet, Text, View } from 'react-native';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { theme } from '@/theme';

export interface LabelledFieldProps extends TextFieldCleanProps {
  /** Stands above the field. */
  label: string;
  /** Stands between the label and the field. */
  hint?: string;
}

/** The text field of the new interface, with its label above. */
export const LabelledField = ({ label, hint, ...field }: LabelledFieldProps) => (
  <View>
    <Text style={styles.label}>{label}</Text>
    {hint ? <Text style={styles.hint}>{hint}</Text> : null}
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
  field: { height: 48 },
  text: { fontFamily: font.family.regular },
  outline: { borderRadius: border.radius.xs },
});
