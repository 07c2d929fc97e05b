/*
 * Draws a button with a ripple around an icon, in a colour pair from the theme: one background for
 * normal use and one for the disabled state.
 */
import { memo, type ReactElement } from 'react';
import { TouchableRipple } from 'react-native-paper';
import { theme } from '@/theme';

interface ButtonIconProps {
  icon: ReactElement;
  /**
   * Each name must be a key of the theme's button colours, where it is looked up without a
   * fallback.
   */
  color?: 'default' | 'primary' | 'secondary' | 'accent';
  disabled?: boolean;
  /**
   * Wins over `onPress` when both are given; the two are never called together.
   */
  onClick?: () => void;
  onPress?: () => void;
  accessibilityLabel?: string;
  /**
   * Only 'fullWidth' has an effect. With other texts the width is left to the layout.
   */
  size?: 'fullWidth' | (string & {});
}

/** A coloured button that holds an icon. */
export const ButtonIcon = memo(function ButtonIcon({
  icon,
  color = 'default',
  disabled = false,
  onClick,
  onPress,
  accessibilityLabel,
  size,
}: ButtonIconProps) {
  const { background, backgroundDisabled } = theme.buttons.colors[color];
  return (
    <TouchableRipple
      borderless
      testID="componentUIButtonIcon"
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={onClick ?? onPress}
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: theme.borderRadius,
        paddingHorizontal: 20,
        paddingVertical: 15,
        width: size === 'fullWidth' ? '100%' : undefined,
        backgroundColor: disabled ? backgroundDisabled : background,
      }}
    >
      {icon}
    </TouchableRipple>
  );
});
