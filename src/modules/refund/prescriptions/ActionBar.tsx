/*
 * Draws a row of up to three buttons, one for each flag that is true. A local function builds each
 * button, so that size, feedback when pressed and labelling follow one pattern. The number of
 * visible buttons decides where their content is aligned. No state is kept here: a press goes
 * straight to the caller's callback.
 */
import Trash2 from 'lucide-react-native/icons/trash-2';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface ActionBarProps {
  canChange?: boolean;
  onChange?: () => void;
  canEdit?: boolean;
  onEdit?: () => void;
  canDelete?: boolean;
  onDelete?: () => void;
  width?: number;
}

/** The actions for a picture, side by side. */
export const ActionBar = ({
  canChange = false,
  onChange,
  canEdit = false,
  onEdit,
  canDelete = false,
  onDelete,
  width = 130,
}: ActionBarProps) => {
  // The place of an action depends on its neighbours. With edit and delete the count is 2, so the
  // text goes to the left and the icon to the right. With delete alone it is 1 and the icon is
  // centred.
  const count = [canChange, canEdit, canDelete].filter(Boolean).length;
  const action = (
    name: string,
    label: string,
    onPress: (() => void) | undefined,
    face: ReactNode,
  ) => (
    <Pressable
      testID={`ActionBar-touch-${name}`}
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={{ top: 9, bottom: 9 }}
      onPress={onPress}
      style={({ pressed }) => [
        styles.action,
        { alignItems: alignment(name, count) },
        pressed && styles.pressed,
      ]}
    >
      {face}
    </Pressable>
  );
  return (
    <View style={[styles.bar, { width }]}>
      {canChange &&
        action(
          'change',
          'Trocar foto',
          onChange,
          <TheText fullWidth={false} maxFontSizeMultiplier={1.2}>
            Trocar foto
          </TheText>,
        )}
      {canEdit &&
        action(
          'edit',
          'Editar imagem',
          onEdit,
          <TheText fullWidth={false} color="primary" maxFontSizeMultiplier={1.2}>
            Editar
          </TheText>,
        )}
      {canDelete &&
        action(
          'delete',
          'Excluir imagem',
          onDelete,
          <Trash2 size={20} color={theme.palette.primary.main} />,
        )}
    </View>
  );
};

/** A single action is in the middle. Otherwise texts are at the left and the icon at the right. */
const alignment = (name: string, count: number) => {
  // Has to come before the check of the name, or a lone delete icon would end up at the right.
  if (count === 1) return 'center';
  return name === 'delete' ? 'flex-end' : 'flex-start';
};

/**
 * Visible actions share the width equally through `flex: 1`: two of them in a bar of 130 get 65
 * each.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 30, maxWidth: '100%' },
  action: { flex: 1, height: 30, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
