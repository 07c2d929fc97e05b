/*
 * Lists the gallery's sections in order, pairing a name that serves as address with a title and a
 * component.
 */
import type { ComponentType } from 'react';
import { Buttons } from './Buttons';
import { Texts } from './Texts';

interface GallerySection {
  /** The file's name, also the section's address. */
  name: string;
  title: string;
  Section: ComponentType;
}

export const sections: GallerySection[] = [
  { name: 'Texts', title: 'Textos', Section: Texts },
  { name: 'Buttons', title: 'Botões', Section: Buttons },
];
