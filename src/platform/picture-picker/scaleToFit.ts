import type { PictureLimits, PictureSize } from './types';

/** The size scaled down, in proportion, to fit the limits; never scaled up. */
export function scaleToFit({ width, height }: PictureSize, limits: PictureLimits): PictureSize {
  const scale = Math.min(1, limits.maxWidth / width, limits.maxHeight / height);
  return {
    width: Math.max(1, Math.round(width * scale)),
    height: Math.max(1, Math.round(height * scale)),
  };
}
