/*
 * Shows one message at most: an error wins over a hint, and with neither nothing is rendered.
 */
import { StyleSheet, View } from 'react-native';
import { HelperText } from 'react-native-paper';
import { LiveMessage } from '@/components/LiveMessage';
import { theme } from '@/theme';
import { SvgComponent } from './SvgComponent';

const { palette, v2 } = theme;

interface FieldMessageProps {
  /**
   * An empty text counts as no error, so the hint appears instead.
   */
  error?: string;
  helperText?: string;
}

/** The line below a field: an error, which screen readers say at once, or a hint. */
export const FieldMessage = ({ error, helperText }: FieldMessageProps) => {
  if (!error) {
    if (!helperText) return null;
    return (
      <HelperText type="info" padding="none" style={{ color: palette.grey.dark }}>
        {helperText}
      </HelperText>
    );
  }
  // The icon depends on the exact wording of the error. If that text changes where it is made, the
  // icon disappears without a type error.
  return (
    <LiveMessage accessible spoken={error} accessibilityLabel={error} style={styles.row}>
      {error === 'Senha ou usuário incorreto' && (
        <View style={styles.exclamation}>
          <SvgComponent />
        </View>
      )}
      <HelperText
        type="error"
        padding="none"
        style={[styles.text, { color: v2.palette.supportDanger[500] }]}
      >
        {error}
      </HelperText>
    </LiveMessage>
  );
};

/**
 * `flexShrink` lets a long error wrap within the row beside the icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  exclamation: { paddingRight: 3, paddingBottom: 2 },
  text: { flexShrink: 1 },
});
