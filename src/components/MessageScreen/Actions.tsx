import { memo } from 'react';
import { Platform } from 'react-native';
import { Box } from '@/components/Box';
import { SafeAreaBottom } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';

export interface ActionsProps {
  mainAction: () => void;
  mainActionMessage: string;
  mainActionDisabled?: boolean;
  mainActionLoading?: boolean;
  mainActionTestID?: string;
  showMainAction?: boolean;
  secondaryAction?: () => void;
  secondaryActionMessage?: string;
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
  secondaryActionLoading = false,
  secondaryActionTestID,
  tertiaryAction,
  tertiaryActionMessage,
  tertiaryActionLoading = false,
  tertiaryActionTestID,
}: ActionsProps) {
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
              disabled={mainActionDisabled || mainActionLoading}
              accessibilityLabel={mainActionMessage}
              testID={mainActionTestID}
            >
              {mainActionMessage}
            </TheButton>
          </Box>
        )}
        {secondaryActionMessage ? (
          <Box p={0.2} pt={1.5}>
            <TheButton
              variant="text"
              color="primary"
              fullWidth
              onPress={secondaryAction}
              loading={secondaryActionLoading}
              testID={secondaryActionTestID}
            >
              {secondaryActionMessage}
            </TheButton>
          </Box>
        ) : null}
        {tertiaryActionMessage ? (
          <Box p={0.2}>
            <TheButton
              variant="text"
              color="primary"
              fullWidth
              onPress={tertiaryAction}
              loading={tertiaryActionLoading}
              testID={tertiaryActionTestID}
            >
              {tertiaryActionMessage}
            </TheButton>
          </Box>
        ) : null}
      </Box>
    </SafeAreaBottom>
  );
});
