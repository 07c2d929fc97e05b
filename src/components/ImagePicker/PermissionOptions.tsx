import { BottomSheet } from '@/components/BottomSheet';
import { ModalContent } from '@/components/ModalContent';
import { linking } from '@/platform/linking';
import { theme } from '@/theme';

type PermissionOptionsProps = {
  show?: boolean;
  onClose: () => void;
  /** "gallery", or any other text for the camera. */
  permissionType?: string;
};

/** Explains a missing permission and leads to the device settings. */
export function PermissionOptions({
  show = false,
  onClose,
  permissionType = 'photo',
}: PermissionOptionsProps) {
  const openSettings = async () => {
    await linking.openSettings().catch(() => undefined);
    onClose();
  };

  return (
    <BottomSheet
      show={show}
      showCloseHeader
      testID="componentPermissionOptions"
      onClose={onClose}
      customBorderTopRadius={theme.v2.border.radius.xxl}
    >
      <ModalContent
        {...(permissionType === 'gallery' ? texts.gallery : texts.camera)}
        buttons={[
          { label: 'Ir para ajustes', onPress: openSettings },
          { label: 'Cancelar', variant: 'terciary', onPress: onClose },
        ]}
      />
    </BottomSheet>
  );
}

const texts = {
  gallery: {
    title: 'Não tenho acesso à suas fotos',
    description: 'Você pode mudar o acesso à suas fotos e arquivos nos ajustes do aparelho',
  },
  camera: {
    title: 'Não tenho acesso à sua câmera',
    description: 'Você pode mudar o acesso à sua câmera nos ajustes do aparelho',
  },
};
