import { ActivityIndicator, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';
import { theme } from '@/theme';

interface BusyButtonProps extends ButtonProps {
  isBusy: boolean;
  /** Stands in place of the label while busy. */
  busyLabel: string;
}

/** A main button that keeps its colour while its request runs, and takes no press meanwhile. */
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

/** The button itself says that it is busy. */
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
