import X from 'lucide-react-native/icons/x';
import { BottomSheet } from '@/components/BottomSheet';
import { Box } from '@/components/Box';
import { IconButton } from '@/components/IconButton';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { linking } from '@/platform/linking';
import { theme } from '@/theme';

type PermissionOptionsProps = {
  show?: boolean;
  onClose: () => void;
  /** "gallery", or any other text for the camera. */
  permissionType?: string;
};

/** Explains which permission is missing and opens the phone's settings. */
export function PermissionOptions({
  show = false,
  onClose,
  permissionType = 'photo',
}: PermissionOptionsProps) {
  const { title, explanation } = permissionType === 'gallery' ? texts.gallery : texts.camera;
  const openSettings = async () => {
    await linking.openSettings();
    onClose();
  };

  return (
    <BottomSheet show={show} testID="componentPermissionOptions" onClose={onClose}>
      <Box p={2} alignItems="flex-end">
        <IconButton accessibilityLabel="Botão de fechar" onPress={onClose}>
          <X size={24} color={theme.palette.primary.main} />
        </IconButton>
        <TheText variant="h4" align="center" accessibilityRole="header">
          {title}
        </TheText>
        <TheText align="center" color="darkgrey">
          {explanation}
        </TheText>
      </Box>
      <Box px={4}>
        <TheButton
          color="primary"
          fullWidth
          accessibilityLabel="Ir para ajustes"
          onPress={openSettings}
        >
          Ir para ajustes
        </TheButton>
      </Box>
      <TheButton
        variant="text"
        color="primary"
        fullWidth
        accessibilityLabel="Cancelar"
        onPress={onClose}
      >
        Cancelar
      </TheButton>
    </BottomSheet>
  );
}

const texts = {
  gallery: {
    title: 'Não tenho acesso à suas fotos',
    explanation: 'Você pode mudar o acesso à suas fotos e arquivos nos ajustes do aparelho',
  },
  camera: {
    title: 'Não tenho acesso à sua câmera',
    explanation: 'Você pode mudar o acesso à sua câmera nos ajustes do aparelho',
  },
};
