import { memo } from 'react';
import { DocumentPicker } from './DocumentPicker';
import { ImageOriginSelect } from './ImageOriginSelect';
import { getPdf } from './pdf';

type ImagePickerProps = {
  /** The picker runs while this is true. Set it to false when `onPicture` is called. */
  active?: boolean;
  /** Called with the local address of a picture or PDF, or with an empty text if the user chose none. */
  onPicture: (path: string) => void;
  isSendingPrescription?: boolean;
  /** Also offers prescriptions that were sent before. */
  isFromSbe?: boolean;
  goToBFPrescriptionsScreen?: () => void;
};

/** Asks for the document of a purchase. */
export const ImagePicker = memo(function ImagePicker({
  active = false,
  onPicture,
  ...texts
}: ImagePickerProps) {
  if (!active) return null;
  return (
    <DocumentPicker keepsSheet pickPdf={getPdf} onPicture={(path) => onPicture(path ?? '')}>
      {(sheet) => <ImageOriginSelect {...texts} {...sheet} />}
    </DocumentPicker>
  );
});
