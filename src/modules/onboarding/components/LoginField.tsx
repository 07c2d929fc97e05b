/*
 * Puts a visible label above the shared text field and gives the field the look and typing
 * defaults of the login. The label also serves as the field's accessibility label, because the
 * text above is a separate element.
 */
import { StyleSheet, Text, View } from 'react-native';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { theme } from '@/theme';

interface LoginFieldProps extends TextFieldCleanProps {
  /** Stands above the field. */
  label: string;
}

/**
 * The caller's properties are spread last, so they override any default here. A style from the
 * caller replaces the height of 48 instead of adding to it.
 */
export const LoginField = ({ label, ...field }: LoginFieldProps) => (
  <View style={styles.field}>
    <Text style={styles.label}>{label}</Text>
    <TextFieldCleanComponent
      variant="outlined"
      autoCapitalize="none"
      autoCorrect={false}
      accessibilityLabel={label}
      style={styles.input}
      outlineStyle={styles.outline}
      outlineColor={palette.neutral[600]}
      underlineColorFocus={palette.primaryVorna.key}
      textFontColor={palette.neutral[900]}
      {...field}
    />
  </View>
);

const { palette, font, border } = theme.v2;

const styles = StyleSheet.create({
  field: { marginBottom: 16 },
  label: {
    marginBottom: 8,
    fontFamily: font.family.medium,
    fontSize: font.size.bodySm,
    lineHeight: 20,
    color: palette.neutral[900],
  },
  input: { height: 48 },
  outline: { borderRadius: border.radius.xs },
});
