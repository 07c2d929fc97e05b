/*
 * Draws a labelled text input in a frame, with room for an element at its right end and an error
 * message below. The caller owns the text and the error; the field itself only remembers whether
 * it has the focus, which colours the frame.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { HelperText } from 'react-native-paper';
import { LiveMessage } from '@/components/LiveMessage';
import { SvgComponent } from '@/components/TextFieldCleanComponent';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

/**
 * The remaining props go straight to `TextInput`. They can override the defaults for correction,
 * capitals and placeholder colour, which come before the spread, but not `onFocus`, `onBlur` or
 * `style`, which come after it.
 */
interface PlainFieldProps extends TextInputProps {
  /** Shown above the field. */
  label: string;
  /**
   * Spoken in place of the label. Without it the visible label is used.
   */
  labelAccessibilityLabel?: string;
  /**
   * An empty string counts as no error: neither the red frame nor the message appears.
   */
  error?: string;
  /** Shown at the right end of the field. */
  end?: ReactNode;
}

/** The field of the screens for a forgotten password or a blocked account. */
export const PlainField = ({
  label,
  labelAccessibilityLabel = label,
  error,
  end,
  ...input
}: PlainFieldProps) => {
  // Kept here because the frame is a `View` around the input and does not learn of the focus by
  // itself. The error style comes later in the style array, so a refused field stays red even
  // while it has the focus.
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View>
      <VornaText kind="label" accessibilityLabel={labelAccessibilityLabel} style={styles.label}>
        {label}
      </VornaText>
      <View style={[styles.field, isFocused && styles.focused, error ? styles.refused : undefined]}>
        <TextInput
          autoCorrect={false}
          autoCapitalize="none"
          placeholderTextColor={palette.neutral[600]}
          {...input}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={styles.input}
        />
        {end}
      </View>
      {error ? (
        <LiveMessage accessible spoken={error} accessibilityLabel={error} style={styles.message}>
          <SvgComponent />
          <HelperText type="error" padding="none" style={styles.error}>
            {error}
          </HelperText>
        </LiveMessage>
      ) : null}
    </View>
  );
};

const { palette, border, font, space } = theme.v2;

const styles = StyleSheet.create({
  label: { marginBottom: space.xs },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: space.sm,
    borderWidth: border.width.hairline,
    borderColor: palette.neutral[600],
    borderRadius: border.radius.xs,
  },
  focused: { borderColor: palette.primaryVorna.key },
  refused: { borderColor: '#D32F2F' },
  input: {
    flex: 1,
    minHeight: 46,
    padding: 0,
    fontFamily: font.family.regular,
    fontSize: 16,
    color: palette.neutral[900],
    // The frame around the whole field already shows the focus.
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  message: { flexDirection: 'row', alignItems: 'center', gap: space.xxs },
  error: { flexShrink: 1, color: '#D32F2F' },
});
