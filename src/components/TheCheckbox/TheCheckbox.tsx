/*
 * Joins a form choice to a drawn check box. `useChoice` turns the props into the checked state,
 * the press handler and a message, and `ChoiceRow` receives these together with the mark and the
 * label. What is decided here is the mark's colours and the name for screen readers.
 */
import { memo } from 'react';
import { type ChoiceProps, ChoiceRow, useChoice } from '@/components/choice';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { CheckMark } from './CheckMark';

const { checkbox, palette } = theme;

interface TheCheckboxProps extends ChoiceProps {
  /**
   * Goes before `label` as the accessible name; an empty text falls back to the label.
   */
  accessibilityLabel?: string;
  labelColor?: string;
  labelFamily?: string;
}

/** A check box with a label, for a form's field. Outside of forms use `input={{ checked }}`. */
export const TheCheckbox = memo(function TheCheckbox(props: TheCheckboxProps) {
  const { label, accessibilityLabel, color = 'default', disabled = false } = props;
  const { labelColor = 'black', labelFamily = 'Roboto-Regular' } = props;
  const { checked, press, message } = useChoice('checkbox', props);
  // Disabled goes before checked when the mark's colour is chosen, so a disabled box that is
  // checked stays filled, but in the disabled colour. With "white" the tick takes the primary
  // colour, as a white tick would vanish in the white square.
  const colors = checkbox[color];

  return (
    <ChoiceRow
      role="checkbox"
      checked={checked}
      disabled={disabled}
      onPress={press}
      accessibilityLabel={accessibilityLabel || label || undefined}
      testID={props.testID ?? 'componentUICheckBoxNative'}
      message={message}
      control={
        <CheckMark
          checked={checked}
          color={
            disabled ? palette.action.disabled : checked ? colors.color : colors.uncheckedColor
          }
          markColor={color === 'white' ? palette.primary.main : palette.common.white}
        />
      }
    >
      {label ? (
        <TheText style={{ color: labelColor, fontFamily: labelFamily }}>{label}</TheText>
      ) : null}
    </ChoiceRow>
  );
});
