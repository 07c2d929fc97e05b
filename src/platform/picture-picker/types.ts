export type PictureLimits = {
  maxWidth: number;
  maxHeight: number;
  /** JPEG quality, from 0 to 1. */
  quality: number;
};

export type PicturePickerErrorCode = 'E_NO_LIBRARY_PERMISSION' | 'E_PICKER_CANCELLED';

/** A part of a picture, in pixels of the picture after it was turned. */
export type PictureArea = { x: number; y: number; width: number; height: number };

export type PictureSize = { width: number; height: number };

export type PicturePicker = {
  /** Lets the user pick a photo. Fails with a `PicturePickerError` if the user picks none. */
  pick(limits: PictureLimits): Promise<string>;
  getSize(uri: string): Promise<PictureSize>;
  /** Turns the picture clockwise by quarter turns, then cuts out the area. Gives the new JPEG's address. */
  crop(
    uri: string,
    edit: { quarterTurns: number; area: PictureArea },
    limits: PictureLimits,
  ): Promise<string>;
};
