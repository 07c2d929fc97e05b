import { type ReactNode, useEffect, useRef, useState } from 'react';
import { CameraPage } from '@/components/CameraPage';
import { showAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';
import { useStatus } from '@/services/status';
import { useIsOpen, useLatest } from '@/services/timing';
import { getImageFromGallery } from './gallery';
import { PermissionOptions } from './PermissionOptions';

export type PictureOrigin = 'camera' | 'gallery' | 'pdf';

/** The properties of the sheet that asks where the document comes from. */
export type OriginSheetProps = {
  show?: boolean;
  onClose: () => void;
  onSelected: (origin: PictureOrigin) => void;
};

type DocumentPickerProps = {
  children: (sheet: OriginSheetProps) => ReactNode;
  pickPdf: () => Promise<string | null>;
  /** Whether the sheet stays open behind the gallery and the PDF picker. */
  keepsSheet?: boolean;
  /** Called once, with the file's local address, or null if the user chose no file. */
  onPicture: (path: string | null) => void;
  /** Called with true when the camera is chosen, with false when it ends without a picture. */
  onCamera?: (isChosen: boolean) => void;
};

type Step = 'origin' | 'camera' | 'permission' | 'system';

/** While it is mounted, asks for one document: a photo from the camera or the gallery, or a PDF. */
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
  const { removeErrors } = useStatus();
  // A message about the last document must not stand above the next one.
  useEffect(removeErrors, [removeErrors]);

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

  /** Closes the open sheet or camera. Android's back key does the same. */
  function close() {
    onCamera?.(false);
    answer(null);
  }

  return (
    <>
      {children({
        show: step === 'origin',
        // A second tap while the system's picker opens would give a second answer.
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
        onError={() => {
          setStep('system');
          void goOnWithoutCamera();
        }}
      />
    </>
  );
}

/** Calls the newest `onPicture`, once only, and not after the picker was removed. */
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
