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
  // Most codes use UTF-8 without naming it.
  [DecodeHintType.CHARACTER_SET, 'UTF-8'],
]);

/** Finds a code in a picture, given as the brightness of its pixels, row by row; null if none. */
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
      // The reader throws if the picture has no code of its type.
    }
  }
  return null;
}
