/**
 * Draws the two animations for searches: a magnifying glass moves over a medicine container, or over a
 * map. Run it with `npx tsx scripts/draw/searchAnimations.ts`.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { circle, fill, group, line, type Point, rect, type Shape, still, stroke } from './lottie';

/** Moves from one value to the other and back in two seconds, slowly at both ends. */
function swing(from: number[], to: number[]) {
  // The last key repeats the first value, so the animation can start again without a jump. It
  // needs no easing, because nothing follows it.
  const ease = { i: { x: [0.45], y: [1] }, o: { x: [0.55], y: [0] } };
  return {
    a: 1,
    k: [
      { t: 0, s: from, ...ease },
      { t: 60, s: to, ...ease },
      { t: 120, s: from },
    ],
  };
}

interface Layer {
  name: string;
  /** The first shape is drawn above the others. */
  shapes: Shape[];
  /**
   * A finished property from `still` or `swing`, not a plain list. Without it, the layer stays at
   * 0, 0, so its shapes use the coordinates of the whole canvas.
   */
  position?: object;
  /**
   * In per cent for each axis, also as a finished property. It works around the layer's point 0,
   * 0.
   */
  scale?: object;
}

/**
 * Layers that come first are drawn above later ones. The 120 frames at 60 per second match the
 * last key of `swing`, so both have to change together. The name also becomes the file's name.
 */
function animation(name: string, w: number, h: number, layers: Layer[]) {
  return {
    v: '5.1.20',
    fr: 60,
    ip: 0,
    op: 120,
    w,
    h,
    nm: name,
    ddd: 0,
    assets: [],
    layers: layers.map((layer, index) => ({
      ddd: 0,
      ind: index + 1,
      ty: 4,
      nm: layer.name,
      sr: 1,
      ks: {
        o: still(100),
        r: still(0),
        p: layer.position ?? still([0, 0, 0]),
        a: still([0, 0, 0]),
        s: layer.scale ?? still([100, 100, 100]),
      },
      ao: 0,
      shapes: layer.shapes,
      ip: 0,
      op: 120,
      st: 0,
      bm: 0,
    })),
  };
}

/** The ring and its glass move together. The glass also grows and shrinks a little. */
const magnifier = (from: Point, distance: number): Layer[] => {
  // `from` is the centre of the ring at the start, and the way goes to the left: 316 with a
  // distance of 78 reaches 238 and returns. Both layers share this one value, so the glass can't
  // drift out of the ring. Their shapes are drawn around 0, 0, so the glass shrinks towards the
  // ring's centre.
  const position = swing([...from, 0], [from[0] - distance, from[1], 0]);
  return [
    {
      name: 'Group_6',
      position,
      shapes: [
        group(circle(0, 0, 58), stroke('#13C051', 14)),
        group(
          line([
            [52, 52],
            [96, 96],
          ]),
          stroke('#13C051', 22),
        ),
      ],
    },
    {
      name: 'Group_5',
      position,
      scale: swing([100, 100, 100], [94, 94, 100]),
      shapes: [
        group(
          line([
            [-30, -14],
            [-14, -30],
          ]),
          stroke('#FFFFFF', 9),
        ),
        group(circle(0, 0, 54), fill('#B1E8ED', 72)),
      ],
    },
  ];
};

/**
 * The container is centred on the canvas at x = 275; the cross, for example, has bars from 260 to
 * 290 and from 238 to 312. The lists run from front to back, so the cross covers the label, and
 * the label covers the body.
 */
const medicationSearch = animation('medicationSearch', 550, 400, [
  ...magnifier([316, 190], 78),
  {
    name: 'Group_2',
    shapes: [
      group(rect(260, 188, 30, 74, 6), rect(238, 210, 74, 30, 6), fill('#DD7D1D')),
      group(rect(192, 286, 166, 8), fill('#E0BF8D')),
      group(rect(192, 160, 166, 134), fill('#F2DBB6')),
      group(rect(192, 116, 166, 224, 26), fill('#F7931E')),
      group(rect(204, 98, 142, 40), fill('#DD7D1D')),
      group(rect(180, 52, 190, 56, 14), fill('#DD7D1D')),
    ],
  },
]);

/**
 * A sheet is 100 wide and slants by up to 24. `lift` moves the left edge down, and the right edge
 * moves down by the rest of 24. Neighbours therefore need 24 and 0 in turn to meet: the first
 * sheet ends with its top at 96 + 24 - 24 = 96, where the second one starts with 96 + 0.
 */
const mapSheet = (x: number, lift: number, color: string) =>
  group(
    line(
      [
        [x, 96 + lift],
        [x + 100, 96 + 24 - lift],
        [x + 100, 316 + 24 - lift],
        [x, 316 + lift],
      ],
      true,
    ),
    fill(color),
  );

/** Moves a layer up, to leave room for the label in the lowest part of the square. */
const aboveLabel = still([0, -40, 0]);

/**
 * Pin and map share one offset, so they stay together: the pin's head at y = 160 appears at 120.
 * The magnifier has its own position and isn't moved by it, so its height has to be set
 * separately.
 */
const authorizedNetworkSearch = animation('authorizedNetworkSearch', 400, 400, [
  ...magnifier([238, 146], 78),
  {
    name: 'pin',
    position: aboveLabel,
    shapes: [
      group(circle(200, 160, 13), fill('#FFFFFF')),
      group(
        line(
          [
            [171, 178],
            [229, 178],
            [200, 226],
          ],
          true,
        ),
        circle(200, 160, 34),
        fill('#F7931E'),
      ),
    ],
  },
  {
    name: 'map',
    position: aboveLabel,
    shapes: [
      group(
        line([
          [50, 230],
          [150, 206],
          [250, 282],
          [350, 250],
        ]),
        stroke('#FFFFFF', 14),
      ),
      group(
        line([
          [96, 112],
          [128, 324],
        ]),
        stroke('#FFFFFF', 9),
      ),
      group(
        line([
          [290, 112],
          [268, 326],
        ]),
        stroke('#FFFFFF', 9),
      ),
      mapSheet(50, 24, '#C8E9BE'),
      mapSheet(150, 0, '#A9DB9C'),
      mapSheet(250, 24, '#C8E9BE'),
    ],
  },
]);

/**
 * The folder is found from the script's place and created if it is missing.
 */
const folder = join(__dirname, '../../assets/animations');
mkdirSync(folder, { recursive: true });
// The file is named after `nm`, for example medicationSearch.json, and replaces an earlier one.
for (const data of [medicationSearch, authorizedNetworkSearch]) {
  writeFileSync(join(folder, `${data.nm}.json`), `${JSON.stringify(data)}\n`);
}
