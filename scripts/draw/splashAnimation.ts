/**
 * Draws the animation that plays after the sign-in: the name moves in and turns into the brand's sign,
 * and the benefits appear around it. Run it with `npx tsx scripts/draw/splashAnimation.ts`.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { sprout, word } from '../../src/components/illustrations/logoShapes';
import { v2 } from '../../src/theme/v2';
import {
  type Key,
  type Motion,
  type Picture,
  type Point,
  pictureAsset,
  pictureLayer,
} from './lottie';

const { palette } = v2;
/**
 * The size is also copied into the animation, so changing it moves the centre, and with it the
 * positions of all pictures.
 */
const canvas = { w: 1080, h: 1920 };
const centre: Point = [canvas.w / 2, canvas.h / 2];

// Pictures

const stroke = (color: string, content: string) =>
  `<g fill="none" stroke="${color}" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round">${content}</g>`;

/**
 * The icon uses a field of 24 units. Moved by 12, its middle lies at 24, the centre of the circle.
 * The file name only labels the layer, because the picture itself is stored inside the animation.
 */
const badge = (name: string, color: string, icon: string): Picture => ({
  file: `bagde_${name}.png`,
  w: 160,
  h: 160,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><circle cx="24" cy="24" r="24" fill="${color}"/><g transform="translate(12 12)">${stroke('#fff', icon)}</g></svg>`,
});

/**
 * One unit becomes four pixels, so the bar is 48 by 16 with 4 clear pixels above and below it.
 */
const dash: Picture = {
  file: 'traco-cinza.png',
  w: 48,
  h: 24,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 12 6"><rect width="12" height="4" y="1" rx="2" fill="${palette.neutral[500]}"/></svg>`,
};

/**
 * The viewBox has the same proportions as 560 by 176. If the shape changes, both have to change,
 * or the anchor misses the middle of the picture.
 */
const name: Picture = {
  file: 'logo-1.png',
  w: 560,
  h: 176,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 -32 441 138.6"><path d="${word}" fill="${palette.primaryVorna.key}"/></svg>`,
};

const sign: Picture = {
  file: 'Group 16279.png',
  w: 384,
  h: 384,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96"><circle cx="48" cy="48" r="48" fill="${palette.primaryBrand.key}"/>${sprout.map((d) => `<path d="${d}" fill="${palette.primaryVorna.key}"/>`).join('')}</svg>`,
};

/**
 * The order sets the places around the sign: the first badge is at the top and the others follow
 * clockwise. The angles come from the length of the list, so a badge can be added without other
 * changes.
 */
const badges = [
  badge(
    'alimentacao',
    palette.secondaryOrange[500],
    '<path d="m15 11-1 9"/><path d="m19 11-4-7"/><path d="M2 11h20"/><path d="m3.5 11 1.6 7.4a2 2 0 0 0 2 1.6h9.8a2 2 0 0 0 2-1.6l1.7-7.4"/><path d="M4.5 15.5h15"/><path d="m5 11 4-7"/><path d="m9 11 1 9"/>',
  ),
  badge(
    'farmacia',
    palette.supportSucess[500],
    '<path d="m10.5 20.5 10-10a4.95 4.95 0 1 0-7-7l-10 10a4.95 4.95 0 1 0 7 7"/><path d="m8.5 8.5 7 7"/>',
  ),
  badge(
    'homeoffice',
    palette.secondaryPurple[500],
    '<path d="M15 21v-8a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v8"/><path d="M3 10a2 2 0 0 1 .709-1.528l7-6a2 2 0 0 1 2.582 0l7 6A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z"/>',
  ),
  badge(
    'mobilidade',
    palette.supportInfo[600],
    '<path d="M19 17h2c.6 0 1-.4 1-1v-3c0-.9-.7-1.7-1.5-1.9C18.7 10.6 16 10 16 10s-1.3-1.4-2.2-2.3c-.5-.4-1.1-.7-1.8-.7H5c-.6 0-1.1.4-1.4.9l-1.4 2.9A3.7 3.7 0 0 0 2 12v4c0 .6.4 1 1 1h2"/><circle cx="7" cy="17" r="2"/><path d="M9 17h6"/><circle cx="17" cy="17" r="2"/>',
  ),
  badge(
    'premiacao',
    palette.supportWarning[300],
    '<path d="M10 14.66V17a1 1 0 0 1-1 1 2 2 0 0 0-2 2v2"/><path d="M14 14.66V17a1 1 0 0 0 1 1 2 2 0 0 1 2 2v2"/><path d="M17.916 10H19.5A2.5 2.5 0 0 0 22 7.5V5a1 1 0 0 0-1-1h-3"/><path d="M4 22h16"/><path d="M6 9a6 6 0 0 0 12 0V3a1 1 0 0 0-1-1H7a1 1 0 0 0-1 1z"/><path d="M6.084 10H4.5A2.5 2.5 0 0 1 2 7.5V5a1 1 0 0 1 1-1h3"/>',
  ),
  badge(
    'refeicao',
    palette.secondaryRed[500],
    '<path d="M3 2v7c0 1.1.9 2 2 2h4a2 2 0 0 0 2-2V2"/><path d="M7 2v20"/><path d="M21 15V2a5 5 0 0 0-5 5v6c0 1.1.9 2 2 2zm0 0v7"/>',
  ),
  badge(
    'saude',
    palette.secondaryBlue.key,
    '<path d="M2 9.5a5.5 5.5 0 0 1 9.591-3.676.56.56 0 0 0 .818 0A5.49 5.49 0 0 1 22 9.5c0 2.29-1.5 4-3 5.5l-5.492 5.313a2 2 0 0 1-3 .019L5 15c-1.5-1.5-3-3.2-3-5.5"/><path d="M3.22 13H9.5l.5-1 2 4.5 2-7 1.5 3.5h5.27"/>',
  ),
  badge(
    'var',
    palette.primaryVorna[500],
    '<path d="M19 7V4a1 1 0 0 0-1-1H5a2 2 0 0 0 0 4h15a1 1 0 0 1 1 1v4h-3a2 2 0 0 0 0 4h3a1 1 0 0 0 1-1v-2a1 1 0 0 0-1-1"/><path d="M3 5v14a2 2 0 0 0 2 2h15a1 1 0 0 0 1-1v-4"/>',
  ),
];

// Movements

const at = (dx: number, dy: number): number[] => [centre[0] + dx, centre[1] + dy, 0];

/** Moves a picture in from the left edge, a little too far, and then back. */
const slideIn = (dx: number, dy: number): Key[] => [
  [0, [-canvas.w / 2 + dx, centre[1] + dy, 0]],
  [10, at(dx + 20, dy)],
  [12, at(dx, dy)],
];

/**
 * Shared by the name and the dash, so they disappear together, just after the sign has appeared at
 * frame 39.
 */
const fadeOut: Key[] = [
  [39, 100],
  [41, 0],
];

/**
 * The distance from the centre of the canvas, so the dash comes to rest at 846, 982.
 */
const dashAt: Point = [306, 22];
/**
 * The key at 27 repeats the place reached at 12. Without it, the dash would start to rise at 12
 * instead of waiting. It then rises by 20, makes a full turn from 31 to 36, and sinks back while
 * it fades.
 */
const dashMotion: Motion = {
  opacity: fadeOut,
  position: [
    ...slideIn(...dashAt),
    [27, at(...dashAt)],
    [31, at(dashAt[0], dashAt[1] - 20)],
    [36, at(dashAt[0], dashAt[1] - 20)],
    [41, at(...dashAt)],
  ],
  rotation: [
    [31, 0],
    [36, 360],
  ],
};

/**
 * Starts at x = -550, where the picture is completely outside the canvas, overshoots to 550 and
 * rests at 530. The dash uses the same frames and travels equally far, so the gap between them
 * stays the same.
 */
const nameMotion: Motion = { opacity: fadeOut, position: slideIn(-10, 0) };

/**
 * The sign is invisible until frame 38 and complete at 39, when the scale starts to grow from half
 * size past full size and back. The single position key keeps it at the centre.
 */
const signMotion: Motion = {
  opacity: [
    [38, 0],
    [39, 100],
  ],
  position: [[0, at(0, 0)]],
  scale: [
    [39, [50, 50, 100]],
    [42, [115, 115, 100]],
    [45, [100, 100, 100]],
  ],
};

const badgeMotion = (index: number): Motion => {
  // A quarter turn is taken off, so that index 0 points up instead of right. With eight badges the
  // step is 45 degrees, and index 2 points right.
  const angle = (index / badges.length) * 2 * Math.PI - Math.PI / 2;
  // Rounds to whole pixels. For index 1, a distance of 360 gives 255 to the right and 255 up,
  // which is the point 795, 705.
  const away = (distance: number) =>
    at(Math.round(Math.cos(angle) * distance), Math.round(Math.sin(angle) * distance));
  // Each badge flies out to 390, settles at 360, waits until frame 84 and returns to the centre by
  // 89. It never fades out again. It vanishes because the sign is drawn above it and, with 384
  // pixels against 160, covers it.
  return {
    opacity: [
      [39, 0],
      [42, 100],
    ],
    position: [
      [39, at(0, 0)],
      [46, away(390)],
      [49, away(360)],
      [84, away(360)],
      [89, at(0, 0)],
    ],
    rotation: [
      [39, -90],
      [49, 0],
    ],
  };
};

// The file

const drawn: [Picture, Motion][] = [
  [dash, dashMotion],
  [name, nameMotion],
  [sign, signMotion],
  ...badges.map((picture, index): [Picture, Motion] => [picture, badgeMotion(index)]),
];

/**
 * 120 frames at 24 per second last five seconds. Assets and layers come from the same list with
 * the same index, which keeps each layer tied to its picture. Earlier entries are drawn above
 * later ones.
 */
const animation = {
  v: '4.8.0',
  fr: 24,
  ip: 0,
  op: 120,
  ...canvas,
  nm: 'Comp 1',
  ddd: 0,
  assets: drawn.map(([picture], index) => pictureAsset(picture, index)),
  layers: drawn.map(([picture, motion], index) =>
    // The animation has 120 frames. The sign lasts 121, so that it stays visible at the end.
    pictureLayer({ picture, motion, index, centre, end: 121 }),
  ),
  markers: [],
};

/**
 * The folder has to exist already, because writing the file doesn't create it.
 */
const file = join(__dirname, '../../assets/animations/splash.json');
writeFileSync(file, JSON.stringify(animation));
