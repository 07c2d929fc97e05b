import { Pressable, StyleSheet, View } from 'react-native';
import { onSpaceKey } from '@/components/choice';
import { RadioMark } from '@/components/TheRadio';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

interface NetPromoterScoreRatingProps {
  /** The question, for screen readers. */
  label: string;
  minValue: number;
  maxValue: number;
  /** The chosen number, or an empty text. */
  value: string;
  onChange: (score: string) => void;
}

/** A scale of numbers from which the user chooses one. */
export const NetPromoterScoreRating = ({
  label,
  minValue,
  maxValue,
  value,
  onChange,
}: NetPromoterScoreRatingProps) => {
  const length = Math.max(0, maxValue - minValue + 1);
  const scores = Array.from({ length }, (_, index) => String(minValue + index));
  // Eleven numbers fit into a row, even on the narrowest phone.
  const maxWidth = `${100 / Math.min(length, 11)}%` as const;
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.scale}>
      {scores.map((score) => {
        const isChosen = score === value;
        const choose = () => onChange(score);
        return (
          <Pressable
            key={score}
            accessibilityRole="radio"
            accessibilityLabel={score}
            aria-checked={isChosen}
            onPress={choose}
            {...onSpaceKey(choose)}
            style={[styles.score, { maxWidth, opacity: getOpacitySelected(isChosen, value) }]}
          >
            <VornaText kind="strong" style={styles.number}>
              {score}
            </VornaText>
            <RadioMark
              checked={isChosen}
              color={isChosen ? palette.primaryVorna.key : palette.neutral.black}
            />
          </Pressable>
        );
      })}
    </View>
  );
};

/** Makes the other numbers paler, but still readable. */
const getOpacitySelected = (isChosen: boolean, value: string) =>
  isChosen || value === '' ? 1 : 0.55;

const { palette } = theme.v2;

const styles = StyleSheet.create({
  scale: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 8 },
  score: { width: 30, alignItems: 'center', gap: 10, paddingBottom: 8 },
  number: { color: palette.neutral.black },
});
