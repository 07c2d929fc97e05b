/*
 * Builds a button from many optional style switches on top of a touchable with a ripple.
 * `composeLabel` and `composeButton` turn the switches into style lists, whose later entries win
 * over earlier ones. They run only when the caller gives no `labelStyle` or `style`. A press
 * either opens a web address or calls `onPress`.
 */
import { type ComponentProps, memo, type ReactNode } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { linking } from '@/platform/linking';
import { type Theme, theme } from '@/theme';
import { capitalize, getStyles } from './styles';

/**
 * The left out props are redefined below; the rest of the touchable's props are passed through.
 */
type TouchableProps = Omit<
  ComponentProps<typeof TouchableRipple>,
  'children' | 'style' | 'onPress' | 'ref'
>;

export interface TheButtonProps extends TouchableProps {
  variant?: 'contained' | 'outlined' | 'text';
  color?: keyof Theme['buttons']['colors'];
  size?: 'small' | 'medium' | 'large' | 'xl';
  children?: ReactNode;
  /** Shown before the label. */
  icon?: ReactNode;
  /**
   * Takes no event, and isn't called when `to` begins with "http".
   */
  onPress?: () => void;
  /** A web address. If it begins with "http", a press opens it and doesn't call `onPress`. */
  to?: string;
  disabled?: boolean;
  /**
   * Puts a spinner in place of the icon and reports the button as busy. It doesn't block presses;
   * that takes `disabled`.
   */
  loading?: boolean;
  uppercase?: boolean;
  /**
   * Has the same effect as `display="block"`.
   */
  fullWidth?: boolean;
  display?: 'default' | 'block';
  wide?: boolean;
  wider?: boolean;
  /**
   * Matters for the "text" variant only.
   */
  noMargin?: boolean;
  disableElevation?: boolean;
  newButton?: boolean;
  noBorderRadius?: boolean;
  /**
   * Replaces the label style of `size` and wins over `newLargeFont`.
   */
  newLarge?: boolean;
  newLargeFont?: boolean;
  decoration?: 'underline';
  warning?: boolean;
  /**
   * Wins over the colours of `color` and `warning`. Null or an empty text leaves those in place.
   */
  fontColor?: string | null;
  /** Replaces the padding that belongs to the size. */
  contentStyle?: StyleProp<ViewStyle>;
  /** Replaces the style of the label. */
  labelStyle?: StyleProp<TextStyle>;
  /** Replaces the style of the button. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Built once when the module loads and shared by all buttons.
 */
const sheet = getStyles(theme);

/** The button of the old interface. */
export const TheButton = memo(function TheButton(props: TheButtonProps) {
  // The switches that aren't used below are still named here, to keep them out of `touchable` and
  // so away from the native component. A given `style` replaces the whole composed list, so `wide`
  // or `fullWidth` then have no effect.
  const {
    variant = 'contained',
    color = 'default',
    size = 'medium',
    children,
    icon,
    onPress,
    to,
    disabled = false,
    loading = false,
    uppercase = true,
    fullWidth,
    display,
    wide,
    wider,
    noMargin,
    disableElevation,
    newButton,
    noBorderRadius,
    newLarge,
    newLargeFont,
    decoration,
    warning,
    fontColor,
    contentStyle = sheet.contents[size],
    labelStyle = composeLabel(props),
    style = composeButton(props),
    testID = 'ui-button-component',
    accessibilityLabel = '',
    accessibilityHint = '',
    ...touchable
  } = props;

  // An address such as "/home" isn't opened, and the press goes to `onPress`.
  const handleOnPress = () => {
    if (to?.startsWith('http')) linking.open(to);
    else onPress?.();
  };
  const isFilled = variant === 'contained';
  // The spinner takes the final colour of the label, so it also follows `fontColor` and a custom
  // `labelStyle`.
  const labelColor = StyleSheet.flatten(labelStyle)?.color;

  // `touchable` may replace the role, the state and the hit area, which stand before it, but not
  // the props after it. The theme's background precedes `style`, so that the composed style of a
  // disabled button can override it.
  return (
    <TouchableRipple
      accessibilityRole="button"
      accessibilityState={{ disabled, busy: loading }}
      hitSlop={size === 'small' || variant === 'text' ? 6 : undefined}
      {...touchable}
      borderless
      accessible
      accessibilityLabel={accessibilityLabel || undefined}
      accessibilityHint={accessibilityHint || undefined}
      disabled={disabled}
      onPress={handleOnPress}
      testID={testID}
      rippleColor={isFilled && color !== 'white' ? 'rgba(255, 255, 255, 0.24)' : undefined}
      style={[
        styles.button,
        variant === 'text' && styles.compact,
        isFilled && { backgroundColor: theme.buttons.colors[color].background },
        style,
      ]}
    >
      <View style={[styles.content, contentStyle]}>
        {loading ? (
          // Hidden from screen readers, because the button itself says that it is busy.
          <View aria-hidden>
            <ActivityIndicator size={16} color={labelColor} />
          </View>
        ) : (
          icon
        )}
        <Text
          selectable={false}
          style={[
            styles.label,
            variant === 'text' && styles.compactLabel,
            (loading || Boolean(icon)) && styles.besideIndicator,
            uppercase && styles.uppercase,
            labelStyle,
          ]}
        >
          {children}
        </Text>
      </View>
    </TouchableRipple>
  );
});

/**
 * Gets the raw props, without the defaults of `TheButton`. The defaults here have to stay equal to
 * those, or label and background would disagree.
 */
function composeLabel(props: TheButtonProps): StyleProp<TextStyle> {
  const { variant = 'contained', color = 'default', size = 'medium', disabled } = props;
  // The key consists of "label", the capitalized colour, "Disabled" if it applies, and "Contrast"
  // for a filled button. A key that the sheet lacks gives undefined, which adds no style.
  const named = `label${capitalize(color)}${disabled ? 'Disabled' : ''}${variant === 'contained' ? 'Contrast' : ''}`;
  return [
    props.newLarge ? sheet.newLarge : props.newLargeFont ? sheet.newLargeFont : sheet.labels[size],
    props.decoration === 'underline' && sheet.underline,
    variant === 'text' && sheet.labelText,
    sheet.colors[named],
    props.warning && sheet.warning,
    props.fontColor ? { color: props.fontColor } : undefined,
  ];
}

/**
 * Like `composeLabel`, this repeats the defaults because it gets the raw props.
 */
function composeButton(props: TheButtonProps): StyleProp<ViewStyle> {
  const { variant = 'contained', disabled } = props;
  const color = `${capitalize(props.color ?? 'default')}${disabled ? 'Disabled' : ''}`;
  // The order matters: `noBorderRadius` comes last to win over the corners set before it. An
  // enabled filled button gets no colour here, since `TheButton` sets its background.
  return [
    variant === 'contained' && sheet.contained,
    props.newButton && sheet.newButton,
    sheet.border,
    props.wide && sheet.wide,
    props.wider && sheet.wider,
    (props.fullWidth || props.display === 'block') && sheet.fullWidth,
    variant === 'text' && !props.noMargin && sheet.text,
    props.disableElevation && sheet.disableElevation,
    variant === 'outlined' && sheet.colors[`outlined${color}`],
    variant === 'contained' && disabled && sheet.colors[`contained${color}`],
    props.noBorderRadius && sheet.noBorderRadius,
  ];
}

/**
 * Base styles that come before the composed ones, so the theme's sheet can override them.
 */
const styles = StyleSheet.create({
  button: { minWidth: 64, borderRadius: theme.roundness },
  compact: { minWidth: 0 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: {
    flexShrink: 1,
    textAlign: 'center',
    letterSpacing: 0.5,
    marginVertical: 10,
    marginHorizontal: 16,
  },
  compactLabel: { marginHorizontal: 8 },
  besideIndicator: { marginLeft: 8 },
  uppercase: { textTransform: 'uppercase' },
});
