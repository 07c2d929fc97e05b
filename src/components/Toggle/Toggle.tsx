import { Switch, type SwitchProps } from 'react-native';
import { areTapsHeld } from '@/components/LayerHost';
import { theme } from '@/theme';

interface ToggleProps extends Omit<SwitchProps, 'trackColor' | 'thumbColor'> {
  /** Uses a paler colour, for a switch that is always on. */
  isFixed?: boolean;
}

/** The on/off switch of the new interface. */
export const Toggle = ({ isFixed = false, onValueChange, ...toggle }: ToggleProps) => (
  <Switch
    {...toggle}
    // On phones the system's switch changes by itself, whatever `TapGuard` says.
    onValueChange={(isOn) => (areTapsHeld() ? undefined : onValueChange?.(isOn))}
    trackColor={{
      false: palette.neutral[400],
      true: isFixed ? palette.primaryVorna[200] : palette.primaryVorna.key,
    }}
    thumbColor={palette.neutral.white}
    {...webThumb}
  />
);

const { palette } = theme.v2;

/** Without this, browsers colour the thumb while the switch is on. */
const webThumb = { activeThumbColor: palette.neutral.white };
