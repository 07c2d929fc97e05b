/*
 * Pure geometry for the cropper, in two coordinate systems. Placing and dragging work in units of
 * the stage, and `toPixels` translates the final frame into pixels of the picture. Out of range
 * input is clamped, not rejected.
 */
import type { PictureArea, PictureSize } from '@/platform/picture-picker';

export type Corner = 'topLeft' | 'topRight' | 'bottomRight' | 'bottomLeft';

const MIN_SIDE = 64;

/** The place of a picture in the middle of the stage, as large as it fits. */
export function placePicture(picture: PictureSize, stage: PictureSize): PictureArea {
  // The smaller ratio makes both sides fit. It may exceed 1, so a small picture is enlarged.
  const scale = Math.min(stage.width / picture.width, stage.height / picture.height);
  const width = picture.width * scale;
  const height = picture.height * scale;
  return { x: (stage.width - width) / 2, y: (stage.height - height) / 2, width, height };
}

/** Moves a corner of the frame. The frame stays inside the picture and large enough for a finger. */
export function moveCorner(
  frame: PictureArea,
  corner: Corner,
  by: { dx: number; dy: number },
  picture: PictureArea,
): PictureArea {
  const right = frame.x + frame.width;
  const bottom = frame.y + frame.height;
  // A picture shown narrower or lower than the smallest side lowers the limit, or the frame would
  // have to leave it.
  const minWidth = Math.min(MIN_SIDE, picture.width);
  const minHeight = Math.min(MIN_SIDE, picture.height);

  const isLeft = corner === 'topLeft' || corner === 'bottomLeft';
  const isTop = corner === 'topLeft' || corner === 'topRight';
  // Only the edges that meet in the corner move; the opposite ones stay, which is why the size is
  // worked out last.
  const x = isLeft ? between(picture.x, frame.x + by.dx, right - minWidth) : frame.x;
  const y = isTop ? between(picture.y, frame.y + by.dy, bottom - minHeight) : frame.y;
  const newRight = isLeft
    ? right
    : between(frame.x + minWidth, right + by.dx, picture.x + picture.width);
  const newBottom = isTop
    ? bottom
    : between(frame.y + minHeight, bottom + by.dy, picture.y + picture.height);
  return { x, y, width: newRight - x, height: newBottom - y };
}

/**
 * Moves the frame without changing its size. At an edge of the picture it stops in that direction
 * but can still slide along the edge.
 */
export function moveFrame(
  frame: PictureArea,
  by: { dx: number; dy: number },
  picture: PictureArea,
): PictureArea {
  return {
    ...frame,
    x: between(picture.x, frame.x + by.dx, picture.x + picture.width - frame.width),
    y: between(picture.y, frame.y + by.dy, picture.y + picture.height - frame.height),
  };
}

/** The frame in pixels of the picture. */
export function toPixels(
  frame: PictureArea,
  shown: PictureArea,
  picture: PictureSize,
): PictureArea {
  // One scale serves both directions, because `placePicture` keeps the proportions.
  const scale = picture.width / shown.width;
  const x = between(0, Math.round((frame.x - shown.x) * scale), picture.width - 1);
  const y = between(0, Math.round((frame.y - shown.y) * scale), picture.height - 1);
  // Place and size are rounded separately and could end a pixel too far. With a scale of 2.5 and a
  // picture 1000 wide, x = 1 and width = 399 round to 3 and 998, so the width is cut to 997. At
  // least one pixel remains.
  return {
    x,
    y,
    width: between(1, Math.round(frame.width * scale), picture.width - x),
    height: between(1, Math.round(frame.height * scale), picture.height - y),
  };
}

/**
 * If the limits cross, `lowest` wins.
 */
function between(lowest: number, value: number, highest: number) {
  return Math.max(lowest, Math.min(value, highest));
}
