/*
 * Wraps the floating button of React Native Paper, passing the wanted colour as the accent of a
 * copied theme and fitting the icon to the size that Paper asks for.
 */
import { cloneElement, memo, type ReactElement } from 'react';
import { FAB } from 'react-native-paper';
import { theme } from '@/theme';

interface TheFABProps {
  /** The icon. The button sets its size. */
  icon: ReactElement<{ width?: number; height?: number }>;
  /**
   * An empty text is passed on as undefined, so the button gets no label.
   */
  label?: string;
  /** The button's colour. */
  color?: string;
  disabled?: boolean;
  /**
   * Goes before `onPress`: if both are given, only this one is called.
   */
  onClick?: () => void;
  onPress?: () => void;
  accessibilityLabel?: string;
}

/** A floating action button. */
export const TheFAB = memo(function TheFAB({
  icon,
  label = '',
  color = 'white',
  disabled = false,
  onClick,
  onPress,
  accessibilityLabel,
}: TheFABProps) {
  return (
    <FAB
      testID="componentUIFABNative"
      icon={({ size }) => cloneElement(icon, { width: size, height: size })}
      label={label || undefined}
      disabled={disabled}
      onPress={onClick ?? onPress}
      accessibilityLabel={accessibilityLabel}
      theme={{ colors: { ...theme.colors, accent: color } }}
    />
  );
});
