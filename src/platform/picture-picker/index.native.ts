/*
 * Picks, measures and crops pictures with the Expo modules. Picking and cropping both end in one
 * function that scales the picture to the limits, writes a JPEG and gives its address. The picture
 * in the library stays as it is.
 */
import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { PicturePickerError } from './PicturePickerError';
import { scaleToFit } from './scaleToFit';
import type { PictureLimits, PicturePicker, PictureSize } from './types';

export { PicturePickerError } from './PicturePickerError';
export type { PictureArea, PictureLimits, PictureSize } from './types';

export const picturePicker: PicturePicker = {
  async pick(limits) {
    const { assets } = await openLibrary();
    const picture = assets?.[0];
    // Closing the library without a choice gives no assets.
    if (!picture) throw new PicturePickerError('E_PICKER_CANCELLED');
    return save(ImageManipulator.manipulate(picture.uri), picture, limits);
  },

  async getSize(uri) {
    // The picture is rendered just to learn its size; no file is written.
    const { width, height } = await ImageManipulator.manipulate(uri).renderAsync();
    return { width, height };
  },

  crop(uri, { quarterTurns, area }, limits) {
    const { x, y, width, height } = area;
    // Turned first, so the area is measured in the turned picture. One quarter turn is 90 degrees.
    const picture = ImageManipulator.manipulate(uri)
      .rotate(quarterTurns * 90)
      .crop({ originX: x, originY: y, width, height });
    // After the crop the picture is as large as the area, so the scale is worked out from that.
    return save(picture, area, limits);
  },
};

async function save(picture: ImageManipulatorContext, size: PictureSize, limits: PictureLimits) {
  const rendered = await picture.resize(scaleToFit(size, limits)).renderAsync();
  const file = await rendered.saveAsync({ format: SaveFormat.JPEG, compress: limits.quality });
  return file.uri;
}

/** Newer systems show the photos themselves and need no permission. Older ones may refuse. */
async function openLibrary() {
  try {
    return await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1 });
  } catch (failure) {
    // A refusal is recognized by the word "permission" in the message. Other failures go on
    // unchanged.
    const isRefusal = failure instanceof Error && /permission/i.test(failure.message);
    throw isRefusal ? new PicturePickerError('E_NO_LIBRARY_PERMISSION') : failure;
  }
}
