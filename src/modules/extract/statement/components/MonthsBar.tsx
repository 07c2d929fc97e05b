/*
 * Shows the selected month and year between two arrows. It keeps no month itself: the parent
 * passes the texts and a handler for each direction, and leaves out the handler where there is no
 * further month, which disables that arrow.
 */
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { PressItem } from './PressItem';

interface MonthsBarProps {
  currentMonth: string;
  currentYear: string;
  /** The newest one, which stands out. */
  isCurrent: boolean;
  /** Each leads one month on; absent where there is none. */
  onBackPress?: () => void;
  onNextPress?: () => void;
}

/** Steps through the months: older ones to the left. */
export const MonthsBar = ({
  currentMonth,
  currentYear,
  isCurrent,
  onBackPress,
  onNextPress,
}: MonthsBarProps) => {
  // isCurrent changes the colour only; whether the right arrow works depends on onNextPress.
  const color = isCurrent ? 'primary' : 'textSecondary';
  // The label of the month already names the year, so the line with the year is hidden from screen
  // readers.
  return (
    <View style={styles.bar}>
      <PressItem direction="prev" accessibilityLabel="Mês Anterior" onPress={onBackPress} />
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
      <PressItem direction="next" accessibilityLabel="Próximo Mês" onPress={onNextPress} />
    </View>
  );
};

const { palette } = theme;

/**
 * The month takes 50% of the width and each PressItem 25%, which fills the row. Change them
 * together.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    backgroundColor: palette.background.paper,
    borderBottomWidth: 1,
    borderBottomColor: palette.grey.light,
  },
  month: {
    width: '50%',
    paddingBottom: 4,
    borderBottomWidth: 2,
    borderBottomColor: palette.primary.main,
  },
});
