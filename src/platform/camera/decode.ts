import {
  BinaryBitmap,
  DecodeHintType,
  EAN13Reader,
  HybridBinarizer,
  QRCodeReader,
  RGBLuminanceSource,
} from '@zxing/library';
import type { CodeType, ScannedCode } from './types';

const readers: [CodeType, Pick<QRCodeReader, 'decode'>][] = [
  ['qr', new QRCodeReader()],
  ['ean-13', new EAN13Reader()],
];

const hints = new Map<DecodeHintType, unknown>([
  [DecodeHintType.TRY_HARDER, true],
  // What today's codes hold, mostly without saying so.
  [DecodeHintType.CHARACTER_SET, 'UTF-8'],
]);

/** The code in a picture, given by its pixels' brightness row by row; null when there is none. */
export function decode(
  brightness: Uint8ClampedArray,
  width: number,
  height: number,
): ScannedCode | null {
  const source = new RGBLuminanceSource(brightness, width, height);
  const bitmap = new BinaryBitmap(new HybridBinarizer(source));
  for (const [type, reader] of readers) {
    try {
      return { value: reader.decode(bitmap, hints).getText(), type };
    } catch {
      // No code of this type.
    }
  }
  return null;
}
