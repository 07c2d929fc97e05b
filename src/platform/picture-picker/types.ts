export type PictureLimits = {
  maxWidth: number;
  maxHeight: number;
  /** JPEG quality, from 0 to 1. */
  quality: number;
};

export type PicturePickerErrorCode = 'E_NO_LIBRARY_PERMISSION' | 'E_PICKER_CANCELLED';

/** A part of a picture, in its own pixels after it was turned. */
export type PictureArea = { x: number; y: number; width: number; height: number };

export type PictureSize = { width: number; height: number };

export type PicturePicker = {
  /** The user picks a photo; fails with a `PicturePickerError` when nothing was picked. */
  pick(limits: PictureLimits): Promise<string>;
  getSize(uri: string): Promise<PictureSize>;
  /** Turns by quarter turns clockwise, then cuts out the area; gives a JPEG's local address. */
  crop(
    uri: string,
    edit: { quarterTurns: number; area: PictureArea },
    limits: PictureLimits,
  ): Promise<string>;
};
