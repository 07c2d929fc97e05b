import type { PictureLimits, PictureSize } from './types';

/** Reduces the size in proportion until it fits the limits. A smaller picture keeps its size. */
export function scaleToFit({ width, height }: PictureSize, limits: PictureLimits): PictureSize {
  const scale = Math.min(1, limits.maxWidth / width, limits.maxHeight / height);
  return {
    width: Math.max(1, Math.round(width * scale)),
    height: Math.max(1, Math.round(height * scale)),
  };
}
