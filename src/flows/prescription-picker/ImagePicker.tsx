import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CameraPage } from '@/components/CameraPage';
import { getImageFromGallery, PermissionOptions } from '@/components/ImagePicker';
import { showAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';
import { useFocusControl } from '@/services/focus-control';
import { useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';
import { ImageOriginSelect, type PictureOrigin } from './ImageOriginSelect';
import { pickPdf } from './pickPdf';

type ImagePickerProps = {
  /** An interaction begins each time this turns true; its owner ends it when the answer comes. */
  active?: boolean;
  /** Receives the local address of a picture or PDF, or null when there is none. */
  onPicture?: (path: string | null) => void;
};

/** Asks for one document: a photo from the camera or the gallery, or a PDF. */
export const ImagePicker = ({ active = false, onPicture }: ImagePickerProps) =>
  active ? <ActivePicker onPicture={onPicture} /> : null;

type Step = 'origin' | 'camera' | 'permission' | 'system';

function ActivePicker({ onPicture }: Pick<ImagePickerProps, 'onPicture'>) {
  const [step, setStep] = useState<Step>('origin');
  const { setShouldIgnoreFocus } = useFocusControl();
  const { addWarning } = useStatus();
  const answer = useAnswer(onPicture);

  async function pickFromGallery() {
    setStep('system');
    const { status, path } = await getImageFromGallery();
    if (status === 'PERMISSION_MISSING') setStep('permission');
    else answer(path);
  }

  async function goOnWithoutCamera() {
    setStep('system');
    await showAlert(NO_CAMERA);
    await pickFromGallery();
  }

  async function openCamera() {
    setShouldIgnoreFocus(true);
    const [permission] = await permissions.request(['camera']).catch(() => ['denied']);
    if (permission !== 'granted') await goOnWithoutCamera();
    else setStep('camera');
  }

  async function pickDocument() {
    setStep('system');
    const { path, isTooLarge } = await pickPdf();
    if (isTooLarge) addWarning({ message: 'Arquivo muito grande. Limite: 5MB', isVorna: true });
    answer(path);
  }

  const pick: Record<PictureOrigin, () => Promise<void>> = {
    camera: openCamera,
    gallery: pickFromGallery,
    pdf: pickDocument,
  };

  /** Also by Android's back key, which closes the sheet or the camera that is open. */
  function close() {
    setShouldIgnoreFocus(false);
    answer(null);
  }

  return (
    <View
      style={StyleSheet.absoluteFill}
      pointerEvents={step === 'camera' ? 'auto' : 'box-none'}
      testID="maskedText"
    >
      <ImageOriginSelect
        show={step === 'origin'}
        onClose={close}
        onSelected={(origin) => void pick[origin]()}
      />
      <PermissionOptions show={step === 'permission'} permissionType="gallery" onClose={close} />
      <CameraPage
        show={step === 'camera'}
        handleCloseCamera={() => setStep('system')}
        onPicture={answer}
        onClose={close}
        onError={() => void goOnWithoutCamera()}
      />
    </View>
  );
}

/** The one answer of an interaction, to whoever waits for it then; none once the picker is gone. */
function useAnswer(onPicture: ImagePickerProps['onPicture']) {
  const latest = useLatest(onPicture);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return (path: string | null) => {
    if (!isOpen.current) return;
    isOpen.current = false;
    latest.current?.(path || null);
  };
}

const NO_CAMERA =
  'Nenhuma câmera encontrada, verifique se o dispositivo possui câmera. Se estiver usando um emulador, tente em algum dispositivo físico com camera.';
