import { ActivityIndicator, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';
import { theme } from '@/theme';

interface BusyButtonProps extends ButtonProps {
  isBusy: boolean;
  /** The label while the button is busy. */
  busyLabel: string;
}

/** A button that shows a spinner while its request runs. It can't be pressed then, but keeps its colour. */
export const BusyButton = ({ isBusy, busyLabel, label, onPress, ...button }: BusyButtonProps) => (
  <Button
    {...button}
    label={isBusy ? busyLabel : label}
    onPress={isBusy ? undefined : onPress}
    aria-busy={isBusy}
    aria-disabled={isBusy || button.disabled}
    icon={isBusy ? <Spinner {...button} /> : button.icon}
  />
);

/** The spinner. Hidden from screen readers, because the button itself says that it is busy. */
const Spinner = ({ variant = 'primary', disabled }: ButtonProps) => (
  <View aria-hidden>
    <ActivityIndicator
      size="small"
      color={
        disabled
          ? neutral[600]
          : variant === 'primary' || variant === 'danger'
            ? neutral.white
            : primaryVorna.key
      }
    />
  </View>
);

const { neutral, primaryVorna } = theme.v2.palette;
