/*
 * Wraps an icon in a ripple that reacts to a press and has the role of a button. The `hitSlop`
 * widens the area to press by 12 on each side without moving the layout.
 */
import { memo, type ReactElement } from 'react';
import { TouchableRipple } from 'react-native-paper';

interface IconButtonProps {
  /** The icon. */
  children: ReactElement;
  disabled?: boolean;
  /**
   * Wins over `onPress` if both are given; only one of them is called.
   */
  onClick?: () => void;
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
}

/** An icon that can be pressed, without a background. */
export const IconButton = memo(function IconButton({
  children,
  disabled,
  onClick,
  onPress,
  accessibilityLabel,
  testID = 'componentUIIconButtonNative',
}: IconButtonProps) {
  return (
    <TouchableRipple
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled }}
      disabled={disabled}
      hitSlop={12}
      onPress={onClick ?? onPress}
    >
      {children}
    </TouchableRipple>
  );
});
