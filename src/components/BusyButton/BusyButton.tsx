import { ActivityIndicator } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';
import { theme } from '@/theme';

export interface BusyButtonProps extends ButtonProps {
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
    icon={
      isBusy ? <ActivityIndicator size="small" color={theme.v2.palette.neutral.white} /> : undefined
    }
  />
);
