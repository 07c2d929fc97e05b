/*
 * Checks the geometry of the cropper with plain numbers, without drawing anything. The cases share
 * one landscape picture on an upright stage.
 */
import { moveCorner, moveFrame, placePicture, toPixels } from './frame';

const stage = { width: 400, height: 800 };
const picture = { width: 2000, height: 1000 };
/**
 * The scale is min(400 / 2000, 800 / 1000) = 0.2, which leaves 600 of the height, 300 above and
 * 300 below.
 */
const shown = { x: 0, y: 300, width: 400, height: 200 };

test('shows the picture as large as it fits, in the middle', () => {
  expect(placePicture(picture, stage)).toEqual(shown);
});

// The third corner is already at the picture's edge and can't go further. The fourth is pushed
// past the opposite corner and stops at the smallest side, 64.
test.each([
  ['topLeft', { dx: 100, dy: 50 }, { x: 100, y: 350, width: 300, height: 150 }],
  ['bottomRight', { dx: -100, dy: -50 }, { x: 0, y: 300, width: 300, height: 150 }],
  ['topRight', { dx: 50, dy: -50 }, shown],
  ['bottomLeft', { dx: 1000, dy: -1000 }, { x: 336, y: 300, width: 64, height: 64 }],
] as const)('moves the corner %s by %o, within the picture', (corner, by, frame) => {
  expect(moveCorner(shown, corner, by, shown)).toEqual(frame);
});

test('moves the frame as a whole, within the picture', () => {
  const frame = { x: 100, y: 350, width: 100, height: 100 };
  expect(moveFrame(frame, { dx: 500, dy: -10 }, shown)).toEqual({ ...frame, x: 300, y: 340 });
});

// One unit on the stage is 5 pixels here, so y = 350 gives (350 - 300) * 5 = 250.
test.each([
  [shown, { x: 0, y: 0, width: 2000, height: 1000 }],
  [
    { x: 100, y: 350, width: 200, height: 100 },
    { x: 500, y: 250, width: 1000, height: 500 },
  ],
])('gives the frame in pixels of the picture', (frame, pixels) => {
  expect(toPixels(frame, shown, picture)).toEqual(pixels);
});
