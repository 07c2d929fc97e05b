import { BottomSheet } from '@/components/BottomSheet';
import { ModalContent } from '@/components/ModalContent';
import { linking } from '@/platform/linking';
import { theme } from '@/theme';

interface CameraPermissionBottomSheetProps {
  show: boolean;
  close: () => void;
  title: string;
  message: string;
}

/** Tells the user that the app may not use the camera, and offers to open the phone's settings. */
export const CameraPermissionBottomSheet = ({
  show,
  close,
  title,
  message,
}: CameraPermissionBottomSheetProps) => (
  <BottomSheet show={show} onClose={close} customBorderTopRadius={theme.v2.border.radius.xxl}>
    <ModalContent
      title={title}
      description={message}
      buttons={[
        {
          label: 'Ir para Ajustes',
          fullWidth: true,
          onPress() {
            linking.openSettings();
            close();
          },
        },
        { label: 'Cancelar', variant: 'secondary', fullWidth: true, onPress: close },
      ]}
    />
  </BottomSheet>
);

/** The texts of this sheet in both interfaces. */
export const cameraRefused = {
  title: 'Não tenho acesso à sua câmera',
  message: 'Você pode mudar o acesso à sua câmera nos ajustes do seu aparelho.',
};
