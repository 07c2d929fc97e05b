/*
 * Joins a form choice to a drawn radio button. `useChoice` works out from the props whether this
 * option is chosen and what a press does, and `ChoiceRow` lays out the mark, the label and the
 * message. The colour is chosen here and passed to `RadioMark`, which only draws.
 */
import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ChoiceProps, ChoiceRow, useChoice } from '@/components/choice';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { RadioMark } from './RadioMark';

const { checkbox, palette } = theme;

/**
 * Takes the types of the label's props from `TheText` itself, so they follow any change there.
 */
type TextProps = ComponentProps<typeof TheText>;

interface TheRadioProps extends ChoiceProps {
  /** The label's colour role. */
  labelColor?: TextProps['color'];
  /** The label's style. */
  style?: TextProps['style'];
}

/** A radio button with a label, for a form's field. Outside of forms use `input={{ checked }}`. */
export const TheRadio = memo(function TheRadio(props: TheRadioProps) {
  const { label, color = 'default', disabled = false, labelColor, style } = props;
  const { checked, press, message } = useChoice('radio', props);
  const colors = checkbox[color];
  // Disabled goes before checked: a chosen option that is disabled keeps its dot, but dot and ring
  // are drawn in the disabled colour.
  const drawn = disabled ? palette.action.disabled : checked ? colors.color : colors.uncheckedColor;

  return (
    <ChoiceRow
      role="radio"
      checked={checked}
      disabled={disabled}
      onPress={press}
      accessibilityLabel={label || undefined}
      testID={props.testID ?? 'componentUIRadioNative'}
      message={message}
      control={
        <View style={styles.area}>
          <RadioMark checked={checked} color={drawn} />
        </View>
      }
    >
      {label ? (
        <TheText color={labelColor} style={style}>
          {label}
        </TheText>
      ) : null}
    </ChoiceRow>
  );
});

/**
 * Gives the mark the same area of 40 as the check box's, so labels start equally far in.
 */
const styles = StyleSheet.create({
  area: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
