/*
 * Puts a label above an outlined text field and gives the same label to screen readers. The
 * caller's remaining props are spread last, so they win over the defaults set here. A style from
 * the caller therefore replaces the height of 48 instead of being merged with it.
 */
import { StyleSheet, View } from 'react-native';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface InvoiceFieldProps extends TextFieldCleanProps {
  label: string;
  /**
   * False only makes the outline transparent, at rest and in focus; it doesn't stop the user from
   * typing.
   */
  hasBorder: boolean;
}

/** A text field with its name above it. */
export const InvoiceField = ({ label, hasBorder, ...field }: InvoiceFieldProps) => (
  <View style={styles.block}>
    <TheText variant="body2" color="darkgrey">
      {label}
    </TheText>
    <TextFieldCleanComponent
      variant="outlined"
      accessibilityLabel={label}
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      outlineColor={hasBorder ? theme.palette.grey.contrastText : 'transparent'}
      underlineColorFocus={hasBorder ? theme.palette.primary.main : 'transparent'}
      placeholderTextColor={theme.palette.grey.dark}
      style={styles.field}
      {...field}
    />
  </View>
);

const styles = StyleSheet.create({ block: { gap: 4 }, field: { height: 48 } });
