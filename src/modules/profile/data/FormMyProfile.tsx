import { Pressable, StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';

export type DataRow = {
  label: string;
  value: string | null | undefined;
  /** Undefined if the user can't change the value here. */
  onUpdateClick?: () => void;
};

/** A list of personal data, with buttons to change them. */
export const FormMyProfile = ({ fields }: { fields: readonly DataRow[] }) => (
  <View style={styles.list}>
    {fields.map(({ label, value, onUpdateClick }) => (
      <View key={label}>
        <TheText variant="body2" color="darkgrey">
          {label}
        </TheText>
        <View style={styles.line}>
          <TheText color="textSecondary" style={styles.value}>
            {value || '---'}
          </TheText>
          {onUpdateClick && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`Editar ${label}`}
              hitSlop={12}
              onPress={onUpdateClick}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <TheText color="primary">Editar</TheText>
            </Pressable>
          )}
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 24 },
  line: { flexDirection: 'row', gap: 16 },
  // Without this a long e-mail address is wider than the screen in browsers.
  value: { flex: 1, minWidth: 0 },
  pressed: { opacity: 0.6 },
});
