/*
 * Draws a month between two arrows and keeps no state: the parent passes the month and year and
 * changes them when an arrow reports a press. The arrows are `PressItem`s in columns of 25 % on
 * either side of the 50 % for the month. The mark below is also 50 % wide and centred, so it lies
 * exactly under the month.
 */
import { StyleSheet, View } from 'react-native';
import { Hr } from '@/components/Hr';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { PressItem } from './PressItem';

interface MonthsBarProps {
  /**
   * Shown and read out just as given, so the caller chooses the wording.
   */
  currentMonth: string;
  currentYear: string;
  /** Called for the arrow to older months. */
  onBackPress?: () => void;
  /**
   * Called for the arrow to newer months. Without it the arrow can still be pressed, to no effect.
   */
  onNextPress?: () => void;
  /**
   * Stops the arrow to older months. Unlike `nextDisabled`, it doesn't change the colour of the
   * month.
   */
  backDisabled?: boolean;
  /** Whether the month is the newest one, which has its own look. */
  nextDisabled?: boolean;
}

/** Moves between months, with older ones to the left. A line below marks the shown month. */
export const MonthsBar = ({
  currentMonth,
  currentYear,
  onBackPress = () => undefined,
  onNextPress = () => undefined,
  backDisabled = false,
  nextDisabled = false,
}: MonthsBarProps) => {
  // Month and year share this colour: 'primary' when there is no newer month to go to,
  // 'textSecondary' otherwise.
  const color = nextDisabled ? 'primary' : 'textSecondary';
  // The label of the month already speaks the year, so the year's own text is hidden from screen
  // readers, which would otherwise read it twice.
  return (
    <View style={styles.block}>
      <View style={styles.bar}>
        <View style={styles.back}>
          <PressItem
            direction="prev"
            accessibilityLabel="Mês Anterior"
            disabled={backDisabled}
            onPress={onBackPress}
          />
        </View>
        <View style={styles.month}>
          <TheText
            align="center"
            weight="medium"
            color={color}
            accessibilityLabel={`Mês selecionado: ${currentMonth} de ${currentYear}.`}
          >
            {currentMonth}
          </TheText>
          <TheText align="center" variant="caption" color={color} aria-hidden>
            {currentYear}
          </TheText>
        </View>
        <View style={styles.next}>
          <PressItem
            direction="next"
            accessibilityLabel="Próximo Mês"
            disabled={nextDisabled}
            onPress={onNextPress}
          />
        </View>
      </View>
      <View style={styles.mark} />
      <Hr />
    </View>
  );
};

const { palette } = theme;

const styles = StyleSheet.create({
  block: { paddingTop: 8, backgroundColor: palette.background.paper },
  bar: { flexDirection: 'row', alignItems: 'center' },
  back: { width: '25%', alignItems: 'flex-end' },
  month: { width: '50%', paddingBottom: 4 },
  next: { width: '25%', alignItems: 'flex-start' },
  mark: { width: '50%', height: 2, alignSelf: 'center', backgroundColor: palette.primary.main },
});
