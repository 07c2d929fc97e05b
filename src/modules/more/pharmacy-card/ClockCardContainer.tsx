/*
 * Draws the countdown beside the button for a new number. The caller supplies the text of the
 * clock and whether a request is running. Together they decide if the clock takes its danger
 * colours, while the button can still be pressed during loading and just turns its icon.
 */
import Clock from 'lucide-react-native/icons/clock';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { TurningIcon } from './TurningIcon';

const { palette, border, font, space } = theme.v2;

interface ClockCardContainerProps {
  /** Undefined if there is no number that can expire. */
  time?: string;
  refreshFunction: () => void;
  loading: boolean;
}

/** Shows how long the card number is still valid, with a button that loads a new number. */
export const ClockCardContainer = ({ time, refreshFunction, loading }: ClockCardContainerProps) => {
  // The countdown writes '00:00' once the time is up, whereas the last second before the expiry
  // reads '0:00' and still counts as valid. The caller also passes '00:00' while a number is
  // loading, so `loading` has to be excluded.
  const isOver = time === '00:00' && !loading;
  return (
    <View style={styles.row}>
      {time && (
        <View
          accessible
          accessibilityRole="timer"
          accessibilityLabel={isOver ? 'Número expirado' : time}
          style={[styles.clock, isOver && styles.over]}
        >
          <Clock size={24} color={isOver ? palette.supportDanger[700] : palette.primaryVorna.key} />
          <VornaText style={[styles.time, isOver && styles.overTime]}>{time}</VornaText>
        </View>
      )}
      <Button
        label="Atualizar cartão"
        variant="secondaryVorna"
        icon={<TurningIcon isTurning={loading} size={20} color={palette.primaryVorna.key} />}
        style={styles.button}
        onPress={refreshFunction}
      />
    </View>
  );
};

/**
 * Digits of equal width and the `minWidth` help to keep the clock from changing its width each
 * second.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  clock: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 50,
    paddingHorizontal: space.md,
    borderRadius: border.radius.xs,
    backgroundColor: palette.primaryVorna[50],
  },
  over: { backgroundColor: palette.supportDanger[0] },
  overTime: { color: palette.supportDanger[700] },
  time: {
    minWidth: 56,
    fontFamily: font.family.bold,
    fontSize: 22,
    lineHeight: 28,
    fontVariant: ['tabular-nums'],
  },
  button: { flexGrow: 1 },
});
