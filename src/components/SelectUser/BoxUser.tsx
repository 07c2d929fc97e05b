/*
 * Draws a pressable row with a person's initials, name and a quiet second line. The name gets the
 * same capitalisation for the avatar and for the text, so the two agree.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { VornaText } from '@/components/VornaText';
import { allFirstLettersUpperCase, initials } from '@/services/text';
import type { ColorRole } from '@/theme';

type BoxUserProps = {
  /**
   * `type` is drawn unchanged; `SelectUser` passes "Titular" or "Dependente".
   */
  user: { readonly name: string; readonly type: string };
  /** The colour behind the initials. */
  color?: ColorRole;
  /**
   * Gets no argument, so the caller's function must itself know which person the row stands for.
   */
  onSelect: () => void;
};

/** A person in the list to choose from. */
export const BoxUser = ({ user: { name, type }, color = 'primary', onSelect }: BoxUserProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onSelect}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Avatar
      size="small-medium"
      bRadius={5}
      label={initials(allFirstLettersUpperCase(name))}
      color={color}
    />
    <View style={styles.texts}>
      <VornaText>{allFirstLettersUpperCase(name)}</VornaText>
      <VornaText kind="secondary" tone="quiet">
        {type}
      </VornaText>
    </View>
  </Pressable>
);

/**
 * `texts` takes the width left beside the avatar, so a long name wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12 },
  texts: { flex: 1 },
  pressed: { opacity: 0.72 },
});
