/** Functions that create the parts of animations in the Lottie format. */
import { Resvg } from '@resvg/resvg-js';

/**
 * A point as x and y in pixels, with y growing downwards.
 */
export type Point = [number, number];
export type Shape = { ty: string; [name: string]: unknown };
/**
 * Keys have to stand in the order of their frames, because `property` writes them out without
 * sorting.
 */
export type Key = [frame: number, value: number | number[]];
export type Picture = { file: string; w: number; h: number; svg: string };
/**
 * Only the position is required. For a missing list, `layer` uses full opacity, no rotation and
 * the original size.
 */
export type Motion = { opacity?: Key[]; rotation?: Key[]; position: Key[]; scale?: Key[] };

export const still = (k: number | number[]) => ({ a: 0, k });

/**
 * The handles give time as x and progress as y, both as shares of the way between two keys.
 * Progress 0 on leaving and 1 on arriving makes the movement start and end slowly.
 */
const ease = { i: { x: [0.3], y: [1] }, o: { x: [0.5], y: [0] } };

/** A value that changes with the keys. With fewer than two keys, it never changes. */
export const property = (keys: Key[] | undefined, standing: number | number[]) => {
  // A single key counts whatever its frame is: `[[0, [540, 960, 0]]]` gives the constant `[540,
  // 960, 0]`. `standing` is the value when there is no key.
  if (!keys || keys.length < 2) return { a: 0, k: keys?.[0]?.[1] ?? standing };
  // The easing of a key describes the way to the next one, so the last key has none. Animated
  // values are lists even for one number, so 100 becomes `[100]`.
  const k = keys.map(([t, value], index) => ({
    t,
    s: Array.isArray(value) ? value : [value],
    ...(index < keys.length - 1 && ease),
  }));
  return { a: 1, k };
};

// Shapes

export const rect = (x: number, y: number, width: number, height: number, radius = 0): Shape => ({
  ty: 'rc',
  d: 1,
  s: still([width, height]),
  p: still([x + width / 2, y + height / 2]),
  r: still(radius),
});

/**
 * The format wants the full size and the centre, so a radius of 34 gives a size of 68.
 */
export const circle = (x: number, y: number, radius: number): Shape => ({
  ty: 'el',
  d: 1,
  s: still([radius * 2, radius * 2]),
  p: still([x, y]),
});

/**
 * The handles in `i` and `o` are offsets from their point. Zeros make straight edges, and each
 * point needs its own pair.
 */
export const line = (points: Point[], closed = false): Shape => ({
  ty: 'sh',
  ks: {
    a: 0,
    k: { i: points.map(() => [0, 0]), o: points.map(() => [0, 0]), v: points, c: closed },
  },
});

/**
 * Needs all six digits after the sign: '#13C051' gives 0.075, 0.753 and 0.318, while '#fff' would
 * give NaN for blue.
 */
const rgb = (color: string) =>
  [1, 3, 5].map((at) => Number((Number.parseInt(color.slice(at, at + 2), 16) / 255).toFixed(3)));

export const fill = (color: string, opacity = 100): Shape => ({
  ty: 'fl',
  c: still([...rgb(color), 1]),
  o: still(opacity),
  r: 1,
});

export const stroke = (color: string, width: number): Shape => ({
  ty: 'st',
  c: still([...rgb(color), 1]),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});

/**
 * A fill or stroke paints the shapes that stand before it in the same group, so it has to come
 * after them. The format expects the transform as the last item; this one changes nothing.
 */
export const group = (...shapes: Shape[]): Shape => ({
  ty: 'gr',
  it: [
    ...shapes,
    {
      ty: 'tr',
      p: still([0, 0]),
      a: still([0, 0]),
      s: still([100, 100]),
      r: still(0),
      o: still(100),
    },
  ],
});

// Layers

type Place = { motion: Motion; index: number; centre: Point; end: number };

/**
 * The anchor is the point of the layer that lies on its position, and rotation and scale work
 * around it. `centre` counts only if the list of positions is empty.
 */
const layer = (kind: object, anchor: Point, { motion, index, centre, end }: Place) => ({
  ddd: 0,
  ind: index + 1,
  ...kind,
  sr: 1,
  ks: {
    o: property(motion.opacity, 100),
    r: property(motion.rotation, 0),
    p: property(motion.position, [...centre, 0]),
    a: { a: 0, k: [...anchor, 0] },
    s: property(motion.scale, [100, 100, 100]),
  },
  ao: 0,
  ip: 0,
  op: end,
  st: 0,
  bm: 0,
});

/** A layer of shapes. The layer's position is where their point 0, 0 is shown. */
export const shapeLayer = ({
  name,
  shapes,
  ...place
}: Place & { name: string; shapes: Shape[] }) => ({
  ...layer({ ty: 4, nm: name }, [0, 0], place),
  shapes,
});

/**
 * The anchor is the middle of the picture, so position keys name where that middle goes. The index
 * must be the one given to `pictureAsset`, because `refId` has to equal the asset's id.
 */
export const pictureLayer = ({ picture: { file, w, h }, ...place }: Place & { picture: Picture }) =>
  layer({ ty: 2, nm: file, refId: `image_${place.index}` }, [w / 2, h / 2], place);

/** Turns the SVG into a PNG, because phones can't show SVG inside an animation. */
export const pictureAsset = ({ svg, w, h }: Picture, index: number) => {
  // Only the width is set, and the height follows from the drawing. So `w` and `h` need the same
  // proportions as the SVG's viewBox.
  const png = new Resvg(svg, { fitTo: { mode: 'width', value: w } }).render().asPng();
  return {
    id: `image_${index}`,
    w,
    h,
    u: '',
    p: `data:image/png;base64,${png.toString('base64')}`,
    e: 1,
  };
};
