/**
 * Creates the app's picture files from its vector drawings.
 * Run it with `npx tsx scripts/draw/pictures.tsx`.
 */
import './standIns';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import type { ReactElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { EmailSent, VornaWoman } from '../../src/components/illustrations';
import {
  AppSlide,
  FormSlide,
  HomeSlide,
  MenuSlide,
  RegisterSlide,
  TermsSlide,
} from '../../src/components/illustrations/Slides';
import { VornaLogo } from '../../src/components/Logo/VornaLogo';
import { AppIcon, ground } from './drawings/AppIcon';
import { Dependents, Holder } from './drawings/Family';
import { Phrase } from './drawings/Phrase';
import { SplashLogo } from './drawings/SplashLogo';
import { flatPng } from './flatPng';

/**
 * Paths start from the script's own folder, so the result doesn't depend on where the command is
 * run.
 */
const root = join(__dirname, '../..');

/** The drawing for each file, with the file's width in pixels. */
const pictures: Record<string, [ReactElement, number]> = {
  'assets/icon.png': [<AppIcon key="" ground={ground} share={0.56} />, 1024],
  'assets/adaptive-icon.png': [<AppIcon key="" share={0.38} />, 1024],
  'assets/monochrome-icon.png': [<AppIcon key="" share={0.38} color="#FFFFFF" />, 1024],
  'assets/notification-icon.png': [<AppIcon key="" share={0.92} color="#FFFFFF" />, 96],
  'assets/splash.png': [<SplashLogo key="" />, 800],
  'assets/favicon.png': [<AppIcon key="" share={0.96} color={ground} />, 64],
  'assets/images/tavelmiraVornaLogo.png': [<VornaLogo key="" />, 480],
  'assets/images/vornaPhrase.png': [<Phrase key="" />, 1092],
  'assets/images/vornaWoman.png': [<VornaWoman key="" />, 1170],
  'assets/images/titular.png': [<Holder key="" />, 540],
  'assets/images/dependentes.png': [<Dependents key="" />, 540],
  'assets/images/slide-1.png': [<AppSlide key="" />, 1080],
  'assets/images/slide-2.png': [<MenuSlide key="" />, 1080],
  'assets/images/slide-3.png': [<RegisterSlide key="" />, 1080],
  'assets/images/slide-4.png': [<FormSlide key="" />, 1080],
  'assets/images/slide-5.png': [<TermsSlide key="" />, 1080],
  'assets/images/slide-6.png': [<EmailSent key="" />, 900],
  'assets/images/slide-7.png': [<HomeSlide key="" />, 1080],
};

/**
 * Text in the drawings can use only this one font file. With the system's fonts switched off, the
 * pictures don't change with the fonts installed on a machine.
 */
const font = {
  fontFiles: [
    join(
      dirname(require.resolve('@expo-google-fonts/ubuntu/package.json')),
      '500Medium/Ubuntu_500Medium.ttf',
    ),
  ],
  loadSystemFonts: false,
};

// Each drawing becomes SVG text, then pixels, then a PNG that replaces the file of that name. An
// error in one drawing stops the script, and the files written before it stay changed.
for (const [file, [drawing, width]] of Object.entries(pictures)) {
  // Without a width and a height, the drawing fills the whole picture.
  const svg = renderToStaticMarkup(drawing).replace(
    '<svg width="100%" height="100%"',
    '<svg xmlns="http://www.w3.org/2000/svg"',
  );
  // The replacement above needs exactly these attributes in this order and changes only the first
  // match, which is the outermost element. Any other text arrives here as it was, without the
  // added namespace. Only the width is set, so the height follows from the drawing's proportions:
  // a square drawing with a width of 1024 becomes 1024 by 1024.
  const image = new Resvg(svg, { font, fitTo: { mode: 'width', value: width } }).render();
  // Icons keep all colours, because the build tools create smaller icons from them.
  const png = file.startsWith('assets/images/') ? flatPng(image) : image.asPng();
  // Writing a file doesn't create its folder. With `recursive`, an existing folder is no error, so
  // this can run for every picture.
  mkdirSync(dirname(join(root, file)), { recursive: true });
  writeFileSync(join(root, file), png);
  console.log(`${file}: ${png.length} bytes`);
}
