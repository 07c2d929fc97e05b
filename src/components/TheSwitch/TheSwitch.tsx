/*
 * Joins a form choice to Paper's switch. `useChoice` supplies the state and the press handler, and
 * the handler goes to the row alone, while the switch inside `Inert` merely shows the value.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Switch } from 'react-native-paper';
import { type ChoiceProps, ChoiceRow, useChoice } from '@/components/choice';
import { Inert } from '@/components/Inert';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

const { checkbox } = theme;

interface TheSwitchProps extends ChoiceProps {
  /**
   * Chooses how `useChoice` treats the field, "checkbox" if left out. Screen readers hear a switch
   * in both cases.
   */
  type?: 'radio' | 'checkbox';
  accessibilityLabel?: string;
}

/** A switch with a label, for a form's field. Outside of forms use `input={{ checked }}`. */
export const TheSwitch = memo(function TheSwitch(props: TheSwitchProps) {
  // A label of a single space is still drawn, but it is trimmed to nothing for screen readers and
  // so gives no accessible name.
  const { label = '', accessibilityLabel, color = 'default', disabled = false, type } = props;
  const { checked, press, message } = useChoice(type ?? 'checkbox', props);
  return (
    <ChoiceRow
      role="switch"
      checked={checked}
      disabled={disabled}
      onPress={press}
      accessibilityLabel={accessibilityLabel || label.trim() || undefined}
      testID={props.testID ?? 'componentUISwitchNative'}
      message={message}
      control={
        // The whole row reacts to the press, not only the switch.
        <Inert>
          <Switch value={checked} disabled={disabled} color={checkbox[color].color} />
        </Inert>
      }
    >
      {label ? <TheText style={styles.label}>{label}</TheText> : null}
    </ChoiceRow>
  );
});

/**
 * The gap belongs to the label, so a switch without one has no empty space beside it.
 */
const styles = StyleSheet.create({ label: { marginLeft: 8 } });
