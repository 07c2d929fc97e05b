/*
 * Stacks a filled main button and two text buttons above the system's bar at the bottom. The main
 * button is drawn unless `showMainAction` is false, while each text button depends on its message
 * alone. The texts, handlers and states all come from the props, and nothing is kept here between
 * renders.
 */
import { memo } from 'react';
import { Platform } from 'react-native';
import { Box } from '@/components/Box';
import { SafeAreaBottom } from '@/components/Screen';
import { TheButton, type TheButtonProps } from '@/components/TheButton';
import { theme } from '@/theme';

export interface ActionsProps {
  mainAction?: () => void;
  mainActionMessage?: string;
  mainActionDisabled?: boolean;
  mainActionLoading?: boolean;
  mainActionTestID?: string;
  /**
   * Hides the main button without touching the others. A missing `mainActionMessage` does not hide
   * it.
   */
  showMainAction?: boolean;
  secondaryAction?: () => void;
  secondaryActionMessage?: string;
  secondaryActionDisabled?: boolean;
  secondaryActionLoading?: boolean;
  secondaryActionTestID?: string;
  tertiaryAction?: () => void;
  tertiaryActionMessage?: string;
  tertiaryActionLoading?: boolean;
  tertiaryActionTestID?: string;
}

/** Up to three buttons, one below the other. */
export const Actions = memo(function Actions({
  mainAction,
  mainActionMessage,
  mainActionDisabled = false,
  mainActionLoading = false,
  mainActionTestID,
  showMainAction = true,
  secondaryAction,
  secondaryActionMessage,
  secondaryActionDisabled,
  secondaryActionLoading = false,
  secondaryActionTestID,
  tertiaryAction,
  tertiaryActionMessage,
  tertiaryActionLoading = false,
  tertiaryActionTestID,
}: ActionsProps) {
  // Loading also turns the button off, so that a second press can't start the action again. The
  // same value picks the darker font.
  const isOff = mainActionDisabled || mainActionLoading;
  return (
    <SafeAreaBottom minBottom={0}>
      <Box pt={2} mb={Platform.OS === 'ios' ? undefined : 1}>
        {showMainAction && (
          <Box p={0.2}>
            <TheButton
              color="primary"
              fullWidth
              onPress={mainAction}
              loading={mainActionLoading}
              disabled={isOff}
              // The label says why the button is off, and white text could not be read.
              fontColor={isOff ? palette.primary.dark : undefined}
              accessibilityLabel={mainActionMessage}
              testID={mainActionTestID}
            >
              {mainActionMessage}
            </TheButton>
          </Box>
        )}
        <TextAction
          roomAbove={1.5}
          message={secondaryActionMessage}
          onPress={secondaryAction}
          disabled={secondaryActionDisabled}
          loading={secondaryActionLoading}
          testID={secondaryActionTestID}
        />
        <TextAction
          message={tertiaryActionMessage}
          onPress={tertiaryAction}
          loading={tertiaryActionLoading}
          testID={tertiaryActionTestID}
        />
      </Box>
    </SafeAreaBottom>
  );
});

/**
 * May stand below `Actions`, because the component reads it only when it renders, after the whole
 * module has run. Code that runs while the module loads can't use it above this line.
 */
const { palette } = theme;

interface TextActionProps extends TheButtonProps {
  message?: string;
  roomAbove?: number;
}

/**
 * Without a message there is no button, even if a handler is given. The other props are spread
 * after the defaults, so a `variant` or `color` among them would win.
 */
const TextAction = ({ message, roomAbove, ...button }: TextActionProps) =>
  message ? (
    <Box p={0.2} pt={roomAbove}>
      <TheButton variant="text" color="primary" fullWidth {...button}>
        {message}
      </TheButton>
    </Box>
  ) : null;
