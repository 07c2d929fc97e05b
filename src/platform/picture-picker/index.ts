/*
 * Picks, measures and crops pictures in the browser. Files become bitmaps, which a canvas turns,
 * crops and scales before they are written as JPEG and given an address. Picking uses the same
 * last step as cropping, with the whole picture as its area. The simulated phone decides whether
 * the library may be opened and which picture it offers.
 */
import { browserFiles } from '@/platform/files/browserFiles';
import { toAddress } from '@/platform/files/toAddress';
import { simulatedDevice } from '@/platform/simulated-device';
import { chooseFile } from '@/platform/simulated-device/chooseFile';
import { PicturePickerError } from './PicturePickerError';
import { scaleToFit } from './scaleToFit';
import type { PictureArea, PictureLimits, PicturePicker } from './types';

export { PicturePickerError } from './PicturePickerError';
export type { PictureArea, PictureLimits, PictureSize } from './types';

export const picturePicker: PicturePicker = {
  async pick(limits) {
    const { permissions, picture: simulated } = await simulatedDevice.getState();
    if (permissions === 'deny') throw new PicturePickerError('E_NO_LIBRARY_PERMISSION');
    const file = await chooseFile(simulated, 'image/*');
    if (!file) throw new PicturePickerError('E_PICKER_CANCELLED');
    const picture = await createImageBitmap(file);
    return draw(picture, { x: 0, y: 0, width: picture.width, height: picture.height }, limits);
  },

  async getSize(uri) {
    const { width, height } = await load(uri);
    return { width, height };
  },

  async crop(uri, { quarterTurns, area }, limits) {
    // The turn comes first, because the area refers to the turned picture.
    return draw(turn(await load(uri), quarterTurns), area, limits);
  },
};

async function load(uri: string): Promise<ImageBitmap> {
  return createImageBitmap(await browserFiles.read(toAddress(uri)));
}

function turn(picture: ImageBitmap, quarterTurns: number): ImageBitmap | HTMLCanvasElement {
  // Brings any whole number into 0 to 3: -1 becomes 3, and 5 becomes 1. The remainder alone would
  // stay negative.
  const turns = ((quarterTurns % 4) + 4) % 4;
  if (turns === 0) return picture;
  const { width, height } = picture;
  // Odd turns swap the sides: 300 by 200 becomes 200 by 300.
  const { canvas, context } = createCanvas(
    turns === 2 ? width : height,
    turns === 2 ? height : width,
  );
  // A canvas rotates around its origin, so the origin moves to the middle first. The picture is
  // then drawn around it, from -150, -100 in the example above.
  context.translate(canvas.width / 2, canvas.height / 2);
  context.rotate((turns * Math.PI) / 2);
  context.drawImage(picture, -width / 2, -height / 2);
  return canvas;
}

function draw(
  picture: ImageBitmap | HTMLCanvasElement,
  area: PictureArea,
  limits: PictureLimits,
): Promise<string> {
  const size = scaleToFit(area, limits);
  const { canvas, context } = createCanvas(size.width, size.height);
  // One call cuts out the area and scales it to the whole canvas.
  context.drawImage(
    picture,
    area.x,
    area.y,
    area.width,
    area.height,
    0,
    0,
    size.width,
    size.height,
  );
  return new Promise((resolve, reject) => {
    // The blob is null if the browser can't encode the canvas. JPEG has no transparency, so
    // transparent parts turn black.
    canvas.toBlob(
      (blob) =>
        blob
          ? resolve(browserFiles.toAddress(blob, 'foto.jpeg'))
          : reject(new Error('Picture could not be written')),
      'image/jpeg',
      limits.quality,
    );
  });
}

function createCanvas(width: number, height: number) {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d');
  // The callers are reached from async methods, so this arrives as a rejected promise.
  if (!context) throw new Error('This browser cannot draw pictures');
  return { canvas, context };
}
