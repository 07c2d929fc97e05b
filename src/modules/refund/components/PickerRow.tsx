/*
 * Shows a value of a form as a row to press and leaves the choice to the screen that `onPress`
 * opens. `Field` serves only to read the field's `meta`, so the row must be inside a `Form`. The
 * text shown comes from the `value` prop, which the caller has to keep in step with the form. An
 * error appears once the value was modified or a submit failed, so an untouched form doesn't
 * complain.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Field } from 'react-final-form';
import { Pressable, StyleSheet, View } from 'react-native';
import { fieldError } from '@/components/field';
import { Hr } from '@/components/Hr';
import { FieldMessage } from '@/components/TextFieldCleanComponent';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface PickerRowProps {
  /** The name of the form's field. */
  name: string;
  caption: string;
  /**
   * Spoken by a screen reader in place of `caption`.
   */
  captionLabel?: string;
  /** The chosen value. */
  value: string;
  /**
   * Spoken in place of `value`, for a value that reads badly aloud.
   */
  valueLabel?: string;
  /** Opens the screen on which the user chooses the value. */
  onPress: () => void;
  testID?: string;
}

/** A field of a form whose value is chosen on another screen. */
export const PickerRow = ({
  name,
  caption,
  captionLabel,
  value,
  valueLabel,
  onPress,
  testID,
}: PickerRowProps) => (
  <Field name={name}>
    {({ meta }) => (
      <View>
        <Pressable
          testID={testID}
          accessibilityRole="button"
          onPress={onPress}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <View style={styles.texts}>
            <TheText color="textSecondary" accessibilityLabel={captionLabel}>
              {caption}
            </TheText>
            <TheText variant="body2" color="textSecondary" accessibilityLabel={valueLabel}>
              {value}
            </TheText>
          </View>
          <ChevronRight size={20} color={theme.palette.primary.main} />
        </Pressable>
        <Hr />
        <FieldMessage error={meta.modified || meta.submitFailed ? fieldError(meta) : undefined} />
      </View>
    )}
  </Field>
);

/**
 * `texts` takes all the width that the arrow leaves, which keeps the arrow at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, paddingVertical: 8 },
  texts: { flex: 1 },
  pressed: { opacity: 0.5 },
});
