/*
 * Makes a failed pick recognizable by its code, which is also the message.
 */
import type { PicturePickerErrorCode } from './types';

export class PicturePickerError extends Error {
  constructor(readonly code: PicturePickerErrorCode) {
    super(code);
    this.name = 'PicturePickerError';
  }
}
