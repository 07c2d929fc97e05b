/*
 * Draws a pressable button with a label and, if given, a description and an icon. `variant` and
 * `size` select entries from a style sheet that is built once, when the module loads. The caller's
 * `style` comes after the sheet's styles and the pressed look after that, so the button still
 * fades under a custom style.
 */
import { memo, type ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { theme } from '@/theme';
import { styles as getStyles } from './styles';

const sheet = getStyles(theme);

/**
 * The variants are the keys of `containers`. Each one also needs an entry in `labels`, which is
 * read with the same key.
 */
export type ButtonVariant = keyof typeof sheet.containers;

export interface ButtonProps extends Omit<PressableProps, 'children' | 'style' | 'disabled'> {
  label?: string;
  description?: string;
  variant?: ButtonVariant;
  /**
   * Other texts are accepted but choose no size, so the label keeps its basic font size.
   */
  size?: 'md' | 'lg' | (string & {});
  disabled?: boolean;
  fullWidth?: boolean;
  /** Shown at the right end of the button. */
  icon?: ReactNode;
  /**
   * Narrower than in `Pressable`, which also takes a function; the button uses that form itself to
   * react to presses.
   */
  style?: StyleProp<ViewStyle>;
}

/** The button of the new interface. It has no busy state; callers change the label instead. */
export const Button = memo(function ButtonComponent({
  label = 'label',
  description,
  variant = 'primary',
  size = 'md',
  disabled,
  fullWidth,
  icon,
  style,
  ...touchable
}: ButtonProps) {
  // An option has its own padding and radius, so it goes without the base style, and its row fills
  // the whole width.
  const isOption = variant === 'option';
  const sized = isSize(size) ? size : undefined;
  // The remaining props are spread after the role and the state, so a caller can replace those;
  // `aria-busy` from `BusyButton` arrives this way too. `disabled` and `style` come later and
  // can't be replaced by the spread.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      {...touchable}
      disabled={disabled}
      style={({ pressed }) => [
        !isOption && sheet.base,
        sheet.containers[variant],
        sized && sheet.sizes[sized],
        disabled && sheet.disabled,
        fullWidth && sheet.fullWidth,
        style,
        pressed && styles.pressed,
      ]}
    >
      <View style={[styles.row, isOption && styles.optionRow]}>
        <View style={styles.texts}>
          <Text
            accessibilityLabel={label}
            accessibilityHint={label}
            style={[
              sheet.label,
              sized && sheet.labelSizes[sized],
              sheet.labels[variant],
              disabled && sheet.labelDisabled,
            ]}
          >
            {label}
          </Text>
          {description ? (
            <Text
              accessibilityLabel={description}
              accessibilityHint={description}
              style={[
                isOption ? sheet.description : { color: sheet.labels[variant].color },
                disabled && sheet.labelDisabled,
              ]}
            >
              {description}
            </Text>
          ) : null}
        </View>
        {icon && <View>{icon}</View>}
      </View>
    </Pressable>
  );
});

/**
 * Lets the compiler accept the text as a key of `sizes` and `labelSizes`. A new size has to be
 * added here as well.
 */
const isSize = (size: string): size is 'md' | 'lg' => size === 'md' || size === 'lg';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
  optionRow: { width: '100%' },
  texts: { flexShrink: 1 },
  pressed: { opacity: 0.72 },
});
