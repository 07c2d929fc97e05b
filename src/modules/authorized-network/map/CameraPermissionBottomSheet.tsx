import { BottomSheet } from '@/components/BottomSheet';
import { Box } from '@/components/Box';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { linking } from '@/platform/linking';
import type { RefusalProps } from './RequestNotGrantedPermissionVorna';
import { refusedPermission } from './refusedPermission';

/**
 * Sends the user to the phone's settings when the app may not use the location. Despite its name,
 * it has nothing to do with the camera.
 */
export const CameraPermissionBottomSheet = ({ isVisible, onClose }: RefusalProps) => (
  <BottomSheet show={isVisible} onClose={onClose}>
    <Box px={3}>
      <TheText variant="h4" paragraph>
        {refusedPermission.title}
      </TheText>
      <TheText paragraph>{refusedPermission.message}</TheText>
      <TheButton
        color="primary"
        fullWidth
        accessibilityLabel="Ir para Ajustes"
        onPress={() => {
          linking.openSettings();
          onClose();
        }}
      >
        Ir para Ajustes
      </TheButton>
      <TheButton
        variant="text"
        color="primary"
        fullWidth
        accessibilityLabel="Cancelar"
        onPress={onClose}
      >
        Cancelar
      </TheButton>
    </Box>
  </BottomSheet>
);
