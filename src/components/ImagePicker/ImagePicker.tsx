import { memo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/components/Box';
import { CameraPage } from '@/components/CameraPage';
import { showAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';
import { getImageFromGallery } from './gallery';
import { ImageOriginSelect, type PictureOrigin } from './ImageOriginSelect';
import { PermissionOptions } from './PermissionOptions';
import { getPdf } from './pdf';

export type ImagePickerProps = {
  /** The picker runs while this is true; its owner ends it when `onPicture` is called. */
  active?: boolean;
  /** Receives the local address of a picture or PDF, or an empty text when there is none. */
  onPicture: (path: string) => void;
  isSendingPrescription?: boolean;
  /** Also offers the prescriptions that were already sent. */
  isFromSbe?: boolean;
  goToBFPrescriptionsScreen?: () => void;
};

/** Asks for one document: a photo from the camera or the gallery, or a PDF. */
export const ImagePicker = memo(function ImagePicker({ active = false, ...run }: ImagePickerProps) {
  return active ? <ActivePicker {...run} /> : null;
});

function ActivePicker({ onPicture, ...origin }: Omit<ImagePickerProps, 'active'>) {
  const [selectOrigin, setSelectOrigin] = useState(true);
  const [showPermission, setShowPermission] = useState(false);
  const [showCamera, setShowCamera] = useState(false);
  const isPicking = useRef(false);

  async function pickFromGallery() {
    const { status, path } = await getImageFromGallery();
    if (status === 'PERMISSION_MISSING') {
      setSelectOrigin(false);
      setShowPermission(true);
    } else {
      onPicture(path ?? '');
    }
  }

  async function goOnWithoutCamera() {
    await showAlert(NO_CAMERA);
    await pickFromGallery();
  }

  async function openCamera() {
    const [permission] = await permissions.request(['camera']).catch(() => ['denied']);
    if (permission !== 'granted') return goOnWithoutCamera();
    setSelectOrigin(false);
    setShowCamera(true);
  }

  const pick: Record<PictureOrigin, () => Promise<void>> = {
    camera: openCamera,
    gallery: pickFromGallery,
    pdf: async () => onPicture(await getPdf()),
  };

  return (
    <Box fullscreen height="100%">
      <ImageOriginSelect
        {...origin}
        show={selectOrigin}
        onClose={() => {
          setSelectOrigin(false);
          onPicture('');
        }}
        onSelected={async (chosen) => {
          // A second tap while the system's picker opens would bring a second answer.
          if (isPicking.current) return;
          isPicking.current = true;
          await pick[chosen]();
          isPicking.current = false;
        }}
      />
      <PermissionOptions
        show={showPermission}
        permissionType="gallery"
        onClose={() => {
          setShowPermission(false);
          onPicture('');
        }}
      />
      <View
        testID="maskedText"
        pointerEvents={showCamera ? 'auto' : 'none'}
        style={StyleSheet.absoluteFill}
      >
        <CameraPage
          show={showCamera}
          handleCloseCamera={() => setShowCamera(false)}
          onPicture={onPicture}
          onClose={() => onPicture('')}
          onError={() => {
            setShowCamera(false);
            void goOnWithoutCamera();
          }}
        />
      </View>
    </Box>
  );
}

const NO_CAMERA =
  'Nenhuma câmera encontrada, verifique se o dispositivo possui câmera. Se estiver usando um emulador, tente em algum dispositivo físico com camera.';
