import { Platform } from 'react-native';
import { PicturePickerError, picturePicker } from '@/platform/picture-picker';

type GalleryOutcome = {
  status: 'UNKNOWN' | 'SUCCESS' | 'PERMISSION_MISSING' | 'ERROR';
  path: string | null;
  /** The error, if the status is "ERROR". */
  message: unknown;
};

const quality = Platform.select({ ios: 1, default: 0.8 });

/** Lets the user pick a photo. Fails with the picker's error if the user picks none. */
const GallerySelect = () => picturePicker.pick({ maxWidth: 1000, maxHeight: 1500, quality });

export async function getImageFromGallery(): Promise<GalleryOutcome> {
  try {
    return { status: 'SUCCESS', path: await GallerySelect(), message: null };
  } catch (failure) {
    if (failure instanceof PicturePickerError && failure.code === 'E_NO_LIBRARY_PERMISSION') {
      return { status: 'PERMISSION_MISSING', path: null, message: null };
    }
    return { status: 'ERROR', path: null, message: failure };
  }
}
