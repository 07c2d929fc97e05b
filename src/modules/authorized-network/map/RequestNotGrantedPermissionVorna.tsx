import { BottomSheet } from '@/components/BottomSheet';
import { ModalContent } from '@/components/ModalContent';
import { linking } from '@/platform/linking';
import { refusedPermission } from './refusedPermission';

export interface RefusalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Tells the user that the app may not use the location, and offers to open the phone's settings. */
export const RequestNotGrantedPermissionVorna = ({ isVisible, onClose }: RefusalProps) => (
  <BottomSheet show={isVisible} customBorderTopRadius={32} onClose={onClose}>
    <ModalContent
      title={refusedPermission.title}
      description={refusedPermission.message}
      buttons={[
        {
          label: 'Ir para Ajustes',
          onPress: () => {
            linking.openSettings();
            onClose();
          },
        },
        { label: 'Cancelar', variant: 'terciary', onPress: onClose },
      ]}
    />
  </BottomSheet>
);
