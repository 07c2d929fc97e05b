import Clock from 'lucide-react-native/icons/clock';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { TurningIcon } from './TurningIcon';

const { palette, border, font, space } = theme.v2;

interface ClockCardContainerProps {
  /** Absent while there is no number that could expire. */
  time?: string;
  refreshFunction: () => void;
  loading: boolean;
}

/** How long the number is still good, and the way to a new one. */
export const ClockCardContainer = ({ time, refreshFunction, loading }: ClockCardContainerProps) => (
  <View style={styles.row}>
    {time && (
      <View style={styles.clock} accessible accessibilityRole="timer" accessibilityLabel={time}>
        <Clock size={24} color={palette.primaryVorna.key} />
        <VornaText style={styles.time}>{time}</VornaText>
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
  time: {
    minWidth: 56,
    fontFamily: font.family.bold,
    fontSize: 22,
    lineHeight: 28,
    fontVariant: ['tabular-nums'],
  },
  button: { flexGrow: 1 },
});
