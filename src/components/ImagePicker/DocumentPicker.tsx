import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CameraPage } from '@/components/CameraPage';
import { showAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';
import { useIsOpen, useLatest } from '@/services/timing';
import { getImageFromGallery } from './gallery';
import { PermissionOptions } from './PermissionOptions';

export type PictureOrigin = 'camera' | 'gallery' | 'pdf';

/** What the sheet takes that asks where the document comes from. */
export type OriginSheetProps = {
  show?: boolean;
  onClose: () => void;
  onSelected: (origin: PictureOrigin) => void;
};

type DocumentPickerProps = {
  children: (sheet: OriginSheetProps) => ReactNode;
  pickPdf: () => Promise<string | null>;
  /** Whether the sheet stays behind the gallery and the PDF picker. */
  keepsSheet?: boolean;
  /** Receives the one answer: a local address, or null when there is none. */
  onPicture: (path: string | null) => void;
  /** Called with true when the camera is chosen, with false when it ends without a picture. */
  onCamera?: (isChosen: boolean) => void;
};

type Step = 'origin' | 'camera' | 'permission' | 'system';

/** Asks for one document, as long as it is there: a photo from the camera or the gallery, or a PDF. */
export function DocumentPicker({
  children,
  pickPdf,
  keepsSheet = false,
  onPicture,
  onCamera,
}: DocumentPickerProps) {
  const [step, setStep] = useState<Step>('origin');
  const hasChosen = useRef(false);
  const answer = useAnswer(onPicture);

  async function pickFromGallery() {
    const { status, path } = await getImageFromGallery();
    if (status === 'PERMISSION_MISSING') setStep('permission');
    else answer(path);
  }

  async function goOnWithoutCamera() {
    await showAlert(NO_CAMERA);
    await pickFromGallery();
  }

  async function openCamera() {
    onCamera?.(true);
    const [permission] = await permissions.request(['camera']).catch(() => ['denied']);
    if (permission === 'granted') setStep('camera');
    else await goOnWithoutCamera();
  }

  const pick: Record<PictureOrigin, () => Promise<void>> = {
    camera: openCamera,
    gallery: pickFromGallery,
    pdf: async () => answer(await pickPdf()),
  };

  /** Also by Android's back key, which closes the sheet or the camera that is open. */
  function close() {
    onCamera?.(false);
    answer(null);
  }

  return (
    <View
      testID="maskedText"
      pointerEvents={step === 'camera' ? 'auto' : 'box-none'}
      style={StyleSheet.absoluteFill}
    >
      {children({
        show: step === 'origin',
        // While the system opens, a second tap would bring a second answer.
        onClose() {
          if (!hasChosen.current) close();
        },
        onSelected(origin) {
          if (hasChosen.current) return;
          hasChosen.current = true;
          if (origin !== 'camera' && !keepsSheet) setStep('system');
          void pick[origin]();
        },
      })}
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

/** Gives one answer, to whoever waits for it then, and none once the picker is gone. */
function useAnswer(onPicture: DocumentPickerProps['onPicture']) {
  const latest = useLatest(onPicture);
  const isOpen = useIsOpen();
  return (path: string | null) => {
    if (!isOpen.current) return;
    isOpen.current = false;
    latest.current(path || null);
  };
}

const NO_CAMERA =
  'Nenhuma câmera encontrada, verifique se o dispositivo possui câmera. Se estiver usando um emulador, tente em algum dispositivo físico com camera.';
