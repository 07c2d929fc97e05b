/**
 * Draws the animation that plays while a document is uploaded: a phone moves above a receipt and takes
 * a photo of it. Run it with `npx tsx scripts/draw/documentAnimation.ts`.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { palette } from '../../src/theme/palette';
import {
  circle,
  fill,
  group,
  type Key,
  line,
  type Motion,
  type Picture,
  type Point,
  pictureAsset,
  pictureLayer,
  property,
  type Shape,
  shapeLayer,
  still,
  stroke,
} from './lottie';

const SIZE = 320;
/**
 * In frames. At the 24 frames per second set below, 120 frames last 5 seconds.
 */
const END = 120;
const centre: Point = [SIZE / 2, SIZE / 2];

// Pictures, drawn at twice the size at which they are shown

const picture = (file: string, w: number, h: number, content: string): Picture => ({
  file,
  w: w * 2,
  h: h * 2,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${w} ${h}">${content}</svg>`,
});

/**
 * Scale is in percent. It undoes the doubling in `picture`: the receipt is 176 wide, its file 352,
 * and 50 % of that is 176 again.
 */
const half: Key[] = [[0, [50, 50, 100]]];
const standing = (x: number, y: number): Motion => ({ position: [[0, [x, y, 0]]], scale: half });

/** Moves a picture down and to the left, then up and to the right, then back. */
const drifting = (x: number, y: number): Motion => ({
  position: [
    [0, [x, y, 0]],
    [22, [x - 10, y + 10, 0]],
    [42, [x + 10, y - 10, 0]],
    [60, [x, y, 0]],
  ],
  scale: half,
});

/**
 * The lower edge zigzags between y 220 and 232, like torn paper.
 */
const paper = picture(
  'documento.png',
  176,
  232,
  `<path d="M8 0H168A8 8 0 0 1 176 8V220L162 232 147 220 132 232 117 220 102 232 88 220 74 232 59 220 44 232 29 220 14 232 0 220V8A8 8 0 0 1 8 0Z" fill="${palette.common.white}"/>`,
);

/**
 * The print is a picture of its own, laid over the paper. Both use `standing`, so they stay still
 * while the phone moves.
 */
const print = picture(
  'texto.png',
  136,
  184,
  `<g stroke="${palette.grey.main}" stroke-width="7" stroke-linecap="round"><path d="M36 6h64M6 30h80M112 30h18M6 52h62M112 52h18M6 74h72M112 74h18"/></g>
   <path d="M6 98H130" stroke="${palette.grey.light}" stroke-width="3" stroke-dasharray="6 6"/>
   <g fill="${palette.text.secondary}"><path d="M38 118h20v20H38zM78 118h20v20H78zM38 158h20v20H38z"/><path d="M64 118h7v12h-7zM64 138h14v7H64zM84 146h14v9H84zM44 144h12v8H44zM66 154h10v24H66zM82 162h7v16h-7zM92 168h6v10h-6z"/></g>`,
);

/**
 * The fill is mostly transparent, so the receipt shows through the phone.
 */
const phone = picture(
  'celular.png',
  112,
  200,
  `<rect x="2" y="2" width="108" height="196" rx="18" fill="${palette.primary.light}" fill-opacity="0.32" stroke="${palette.text.secondary}" stroke-width="4"/>
   <rect x="6" y="6" width="100" height="188" rx="14" fill="none" stroke="${palette.grey.main}" stroke-width="5"/>
   <rect x="40" y="12" width="32" height="7" rx="3.5" fill="${palette.text.secondary}"/>`,
);

/**
 * Four corner brackets with a shutter button below. It gets the same `drifting` offsets as the
 * phone, so the two move as one; change their paths together.
 */
const finder = picture(
  'visor.png',
  84,
  156,
  `<g fill="none" stroke="${palette.success.main}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"><path d="M3 21V3H21M63 3H81V21M81 99V117H63M21 117H3V99"/></g>
   <circle cx="42" cy="142" r="12" fill="${palette.common.white}"/><circle cx="42" cy="142" r="8" fill="none" stroke="${palette.text.secondary}" stroke-width="2"/>`,
);

// The check mark. Its layers have their centre at 0, 0

/** Makes the line before this shape grow from its start to its end. */
const drawnFrom = (from: number, to: number): Shape => ({
  ty: 'tm',
  s: still(0),
  e: property(
    [
      [from, 0],
      [to, 100],
    ],
    100,
  ),
  o: still(0),
  m: 1,
});

/**
 * Switches the opacity within one frame instead of fading: `appearing(80)` gives 0 at frame 79 and
 * 100 at frame 80.
 */
const appearing = (frame: number): Key[] => [
  [frame - 1, 0],
  [frame, 100],
];

/**
 * Shared by all layers of the mark, which keeps them concentric.
 */
const corner: Key[] = [[0, [58, 58, 0]]];
const green = palette.custom.lightGreen;
const white = palette.common.white;

/**
 * A short line that points away from the centre. Angle 0 runs from (42, 0) to (50, 0), outside the
 * outline, whose radius of 34 and stroke of 5 reach 36.5.
 */
const ray = (angle: number) => {
  const at = (distance: number): Point => [Math.cos(angle) * distance, Math.sin(angle) * distance];
  return line([at(42), at(50)]);
};

/**
 * Earlier layers lie on top, so the tick comes before the green disc that it is drawn on. In time
 * the order is nearly the reverse: the outline grows from frame 60, when the phone is back at its
 * start, to 73; the disc swells from 77 to 82; the tick is drawn from 80 to 86, while the rays
 * spread and are gone at 90.
 */
const mark: { name: string; shapes: Shape[]; motion: Motion }[] = [
  {
    name: 'certo',
    shapes: [
      group(
        line([
          [-14, 1],
          [-4, 11],
          [15, -10],
        ]),
        drawnFrom(80, 86),
        stroke(white, 7),
      ),
    ],
    motion: { position: corner, opacity: appearing(80) },
  },
  {
    name: 'brilho',
    shapes: [
      group(
        ...Array.from({ length: 8 }, (_, index) => ray((index * Math.PI) / 4)),
        stroke(white, 4),
      ),
    ],
    motion: {
      position: corner,
      opacity: [
        [79, 0],
        [80, 100],
        [86, 100],
        [90, 0],
      ],
      scale: [
        [80, [70, 70, 100]],
        [90, [110, 110, 100]],
      ],
    },
  },
  {
    name: 'círculo',
    shapes: [group(circle(0, 0, 32), fill(green))],
    motion: {
      position: corner,
      opacity: appearing(77),
      scale: [
        [77, [0, 0, 100]],
        [82, [100, 100, 100]],
      ],
    },
  },
  {
    name: 'contorno',
    shapes: [group(circle(0, 0, 34), drawnFrom(60, 73), stroke(green, 5))],
    motion: { position: corner, opacity: appearing(60) },
  },
];

// The file

const pictures: [Picture, Motion][] = [
  [finder, drifting(196, 178)],
  [phone, drifting(196, 168)],
  [print, standing(154, 158)],
  [paper, standing(154, 168)],
];

/**
 * The mark's layers come first and therefore cover the pictures. The same index goes to
 * `pictureAsset` and `pictureLayer`, so both must walk `pictures` in the same order. `ind` stands
 * after the spread to replace any number set by `pictureLayer`: with four mark layers, the
 * pictures get 5 to 8.
 */
const animation = {
  v: '5.1.20',
  fr: 24,
  ip: 0,
  op: END,
  w: SIZE,
  h: SIZE,
  nm: 'Foto Documento Celular',
  ddd: 0,
  assets: pictures.map(([drawn], index) => pictureAsset(drawn, index)),
  layers: [
    ...mark.map((layer, index) => shapeLayer({ ...layer, index, centre, end: END })),
    ...pictures.map(([drawn, motion], index) => ({
      ...pictureLayer({ picture: drawn, motion, index, centre, end: END }),
      ind: mark.length + index + 1,
    })),
  ],
};

/**
 * Based on the script's own folder, so the working directory doesn't matter. An existing file is
 * overwritten.
 */
const file = join(__dirname, '../../assets/animations/documentPhoto.json');
writeFileSync(file, `${JSON.stringify(animation)}\n`);
