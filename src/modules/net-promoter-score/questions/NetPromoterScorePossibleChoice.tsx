/*
 * Shows one choice as a row with a check box, and below it a text field while a choice that allows
 * its own text is ticked. The tick and the text come from `answer`, and changes go up through
 * `onChange`, the tick at once and the text with a delay of 250.
 */
import { StyleSheet, View } from 'react-native';
import { ChoiceRow } from '@/components/choice';
import { CheckMark } from '@/components/TheCheckbox';
import { VornaText } from '@/components/VornaText';
import type { SurveyChoice } from '@/records/survey';
import { theme } from '@/theme';
import type { ChoiceAnswer } from '../survey/answers';
import { LateTextField } from './LateTextField';

interface NetPromoterScorePossibleChoiceProps {
  choice: SurveyChoice;
  answer: ChoiceAnswer | undefined;
  /**
   * Carries only the fields that change. The receiver merges them into the answer, so typing a
   * text leaves the tick as it is.
   */
  onChange: (changes: Partial<ChoiceAnswer>, delay?: number) => void;
}

/** A check box for an answer. Some answers also ask for a text. */
export const NetPromoterScorePossibleChoice = ({
  choice: { label, allowCustomAnswer },
  answer,
  onChange,
}: NetPromoterScorePossibleChoiceProps) => {
  // A choice without an answer counts as not ticked. A press sends the opposite of this value
  // together with an empty text, so a text typed before is dropped when the box is unticked, and
  // the field starts empty when it is ticked again.
  const isChecked = answer?.value ?? false;
  return (
    <View>
      <ChoiceRow
        role="checkbox"
        testID="survey-choice"
        accessibilityLabel={label ?? undefined}
        checked={isChecked}
        disabled={false}
        onPress={() => onChange({ value: !isChecked, customAnswer: '' })}
        control={
          <CheckMark
            checked={isChecked}
            color={isChecked ? palette.primaryVorna.key : palette.neutral[700]}
            markColor={palette.neutral.white}
          />
        }
      >
        <VornaText>{label}</VornaText>
      </ChoiceRow>
      {isChecked && allowCustomAnswer && (
        <View style={styles.text}>
          <LateTextField
            accessibilityLabel={`Resposta: ${label ?? ''}`}
            maxLength={100}
            value={answer?.customAnswer ?? ''}
            onChange={(customAnswer) => onChange({ customAnswer }, 250)}
          />
        </View>
      )}
    </View>
  );
};

const { palette } = theme.v2;

const styles = StyleSheet.create({ text: { paddingHorizontal: 20 } });
