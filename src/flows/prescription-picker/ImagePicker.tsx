import { DocumentPicker, PDF_LIMIT } from '@/components/ImagePicker';
import { documentPicker } from '@/platform/document-picker';
import { useFocusControl } from '@/services/focus-control';
import { useStatus } from '@/services/status';
import { ImageOriginSelect } from './ImageOriginSelect';

type ImagePickerProps = {
  /** Called with the local address of a picture or PDF, or with null if the user chose none. */
  onPicture: (path: string | null) => void;
};

/** Asks for a prescription or a receipt: a photo from the camera or the gallery, or a PDF. */
export function ImagePicker({ onPicture }: ImagePickerProps) {
  const { setShouldIgnoreFocus } = useFocusControl();
  const { addWarning } = useStatus();

  const pickPdf = async () => {
    const file = await documentPicker.pick('application/pdf').catch(() => null);
    if (file?.size && file.size > PDF_LIMIT) {
      addWarning({ message: 'Arquivo muito grande. Limite: 5MB' });
      return null;
    }
    return file?.uri ?? null;
  };

  return (
    <DocumentPicker pickPdf={pickPdf} onPicture={onPicture} onCamera={setShouldIgnoreFocus}>
      {(sheet) => <ImageOriginSelect {...sheet} />}
    </DocumentPicker>
  );
}
