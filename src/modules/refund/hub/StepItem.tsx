/*
 * Draws one row of the step list from what `configSteps` worked out, adding what depends on the
 * whole list or request. `completed` swaps the number for a check mark, and `enabled` adds the
 * plus and the stronger text. Both feed `isOff`, which blocks presses and reports the same to
 * assistive technology. The row keeps no state of its own, and a press just calls the step's
 * `onPress`.
 */
import Check from 'lucide-react-native/icons/check';
import Plus from 'lucide-react-native/icons/plus';
import { Pressable, StyleSheet, View } from 'react-native';
import { Hr } from '@/components/Hr';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import type { RefundStep } from '../models/configSteps';

interface StepItemProps extends RefundStep {
  /**
   * Compared with `stepNumber`, which starts at 1, to leave out the line below the last row: of 4
   * steps, rows 1 to 3 get one.
   */
  stepCount: number;
  /** Whether the request can't be changed now. */
  isLocked: boolean;
}

/** A step of the request: done, next, or not available yet. */
export const StepItem = ({
  stepNumber,
  label,
  description,
  completed,
  enabled,
  onPress,
  stepCount,
  isLocked,
}: StepItemProps) => {
  // A done step stays open for changes, and an undone one opens on its turn. With only step 1
  // done, step 2 is enabled, while step 3 has both flags false and is off. `isLocked` overrides
  // both.
  const isOff = isLocked || !(enabled || completed);
  return (
    <>
      <Pressable
        testID="StepItem-onPress"
        accessibilityRole="button"
        accessibilityLabel={[label, description].filter(Boolean).join(', ')}
        accessibilityState={{ disabled: isOff }}
        accessibilityHint={completed ? 'Passo concluído' : `Passo ${stepNumber}`}
        disabled={isOff}
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <View style={styles.mark}>
          {completed ? (
            <Check size={24} color={theme.palette.primary.main} />
          ) : (
            <TheText
              variant={enabled ? 'h4' : 'body1'}
              fullWidth={false}
              color={enabled ? 'textSecondary' : 'darkgrey'}
            >
              {stepNumber}
            </TheText>
          )}
        </View>
        <View style={styles.text}>
          <TheText
            weight={completed ? 'bold' : 'medium'}
            color={completed ? 'primary' : enabled ? 'textSecondary' : 'darkgrey'}
          >
            {label}
          </TheText>
          {description !== '' && (
            <TheText variant="body2" color="darkgrey">
              {description}
            </TheText>
          )}
        </View>
        {enabled && <Plus size={24} color={theme.palette.primary.main} />}
      </Pressable>
      {stepNumber !== stepCount && <Hr color={theme.palette.grey.light} size={1} />}
    </>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  pressed: { opacity: 0.72 },
  mark: { width: 24, alignItems: 'center' },
  text: { flex: 1 },
});
