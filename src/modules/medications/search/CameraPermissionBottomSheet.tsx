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

/** Tells that the camera may not be used, and leads to the settings where that can be changed. */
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

/** What both searches say in it. */
export const cameraRefused = {
  title: 'Não tenho acesso à sua câmera',
  message: 'Você pode mudar o acesso à sua câmera nos ajustes do seu aparelho.',
};
