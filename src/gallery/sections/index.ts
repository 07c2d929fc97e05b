/*
 * Gathers the gallery's sections into one ordered list, pairing each component with a name and a
 * Portuguese title. Every section is imported statically, so loading this module loads all of
 * them, though nothing is rendered until a component in the list is mounted. A new section needs
 * both an import and an entry in the list.
 */
import type { ComponentType } from 'react';
import { Buttons } from './Buttons';
import { Capture } from './Capture';
import { Cards } from './Cards';
import { Choices } from './Choices';
import { Device } from './Device';
import { Display } from './Display';
import { Forms } from './Forms';
import { Headers } from './Headers';
import { Icons } from './Icons';
import { Illustrations } from './Illustrations';
import { Messages } from './Messages';
import { ModalBodies } from './ModalBodies';
import { Pages } from './Pages';
import { Parts } from './Parts';
import { QueryOutcomes } from './QueryOutcomes';
import { Screens } from './Screens';
import { Sheets } from './Sheets';
import { SnackBars } from './SnackBars';
import { TextFields } from './TextFields';
import { Texts } from './Texts';
import { VornaTexts } from './VornaTexts';

interface GallerySection {
  /** The name of the file, which is also the address of the section. */
  name: string;
  /**
   * The Portuguese heading for people. It is separate from `name`, so 'Parts' can read 'Linhas,
   * cartões e avisos no conteúdo'.
   */
  title: string;
  /**
   * A component, not a rendered element. Without a type argument `ComponentType` stands for a
   * component with no required props, so a section that demands some fails type checking here.
   */
  Section: ComponentType;
}

/**
 * Names must stay unique, since two equal ones would claim the same address. In each entry `name`
 * also matches the imported component, so renaming a section means changing the file, the import
 * and both fields.
 */
export const sections: GallerySection[] = [
  { name: 'VornaTexts', title: 'Textos, valores e títulos', Section: VornaTexts },
  { name: 'Parts', title: 'Linhas, cartões e avisos no conteúdo', Section: Parts },
  { name: 'Pages', title: 'Páginas', Section: Pages },
  { name: 'Texts', title: 'Textos clássicos', Section: Texts },
  { name: 'Buttons', title: 'Botões', Section: Buttons },
  { name: 'Icons', title: 'Ícones', Section: Icons },
  { name: 'Illustrations', title: 'Ilustrações e logos', Section: Illustrations },
  { name: 'Headers', title: 'Cabeçalhos e títulos', Section: Headers },
  { name: 'SnackBars', title: 'Avisos', Section: SnackBars },
  { name: 'Messages', title: 'Telas de mensagem', Section: Messages },
  {
    name: 'QueryOutcomes',
    title: 'Carregando, sem acesso, nada encontrado',
    Section: QueryOutcomes,
  },
  { name: 'ModalBodies', title: 'Alertas e sobreposições', Section: ModalBodies },
  { name: 'TextFields', title: 'Campos de texto', Section: TextFields },
  { name: 'Choices', title: 'Escolhas e buscas', Section: Choices },
  { name: 'Sheets', title: 'Folhas e modais', Section: Sheets },
  { name: 'Display', title: 'Exibição', Section: Display },
  { name: 'Cards', title: 'Cartões', Section: Cards },
  { name: 'Capture', title: 'Câmera, fotos e documentos', Section: Capture },
  { name: 'Device', title: 'Mapa e escolhas do aparelho', Section: Device },
  { name: 'Forms', title: 'Formulários', Section: Forms },
  { name: 'Screens', title: 'Telas que nada abre ainda', Section: Screens },
];
