/*
 * Draws an arrow inside a round ripple button and passes the remaining props, such as onPress, on
 * to it. The wrapper around the button only sets the margin and the alignment.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import type { ComponentProps } from 'react';
import { Platform, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { theme } from '@/theme';

/**
 * Children and style are fixed by the button itself, so callers can't pass them.
 */
type TouchableProps = Omit<ComponentProps<typeof TouchableRipple>, 'children' | 'style' | 'ref'>;

/**
 * A caller can replace accessibilityRole and hitSlop, which come before the spread, but not
 * borderless. The default hitSlop widens the touch area from 32 to 32 + 2 × 8 = 48.
 */
interface BackButtonProps extends TouchableProps {
  /** The arrow's colour. */
  htmlColor?: string;
  /** Adds space to the left of the button on iOS. */
  leftMargin?: boolean;
  align?: 'center' | 'flex-start' | 'flex-end';
}

/** The back arrow of headers. */
export const BackButton = ({
  htmlColor = theme.palette.default.main,
  leftMargin = true,
  align = 'center',
  accessibilityLabel = 'Voltar',
  ...touchable
}: BackButtonProps) => (
  <View style={{ marginLeft: Platform.OS === 'ios' && leftMargin ? 10 : 0, alignItems: align }}>
    <TouchableRipple
      accessibilityRole="button"
      hitSlop={8}
      {...touchable}
      borderless
      accessibilityLabel={accessibilityLabel}
      style={{
        width: 32,
        height: 32,
        borderRadius: 16,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <ArrowLeft size={24} color={htmlColor} />
    </TouchableRipple>
  </View>
);
