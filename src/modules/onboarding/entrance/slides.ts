/*
 * Holds the contents of the onboarding slides and builds the list that the onboarding page steps
 * through. Texts are written here as parts, some highlighted, while ids and pictures are added by
 * position at the end.
 */
import type { ImageSourcePropType } from 'react-native';
import { pictures } from '@/components/pictures';

/** A part of a text. The parts follow each other, with a space between them. */
type Piece = { text: string; look?: 'highlighted' | 'plain' };

export interface Slide {
  /**
   * The position counted from 1, as a string. The onboarding page uses it as a React key and to
   * find the current dot, so it has to be unique.
   */
  id: string;
  title?: string;
  description: readonly Piece[];
  /**
   * Written by hand apart from the visible parts, and often worded differently, so a change to
   * `description` needs a look here too.
   */
  descriptionLabel: string;
  image?: ImageSourcePropType;
  imageAccessLabel: string;
}

const highlighted = (text: string): Piece => ({ text, look: 'highlighted' });

/**
 * The order matters: an entry's position gives it its id and picks its picture, so moving one
 * means moving its picture as well. The page names in OnboardingComponent cover seven entries and
 * have to grow with this list.
 */
const texts: Omit<Slide, 'id' | 'image'>[] = [
  {
    title: 'Bem-vindo ao App Tavelmira Card!',
    description: [
      { text: 'Mais' },
      highlighted('rápido, fácil'),
      { text: 'e' },
      highlighted('seguro'),
      { text: 'para você cuidar da sua' },
      highlighted('saúde!'),
    ],
    descriptionLabel: 'Mais rápido, fácil e seguro para você cuidar da sua saúde.',
    imageAccessLabel: 'Celulares com o App da Tavelmira.',
  },
  {
    description: [
      { text: 'Menu bem intuitivo. \n' },
      {
        text: 'Encontre todas as funcionalidades na tela principal de maneira rápida!',
        look: 'plain',
      },
    ],
    descriptionLabel: 'Encontre todas as funcionalidades de maneira rápida.',
    imageAccessLabel: 'Celular com o Aplicativo. Menu Intuitivo!',
  },
  {
    description: [
      { text: 'Para começar, faça seu cadastro. É simples e rápido! Clique em' },
      highlighted('”Quero me cadastrar”'),
    ],
    descriptionLabel: 'Cadastro simples e rápido, clique em quero me cadastrar.',
    imageAccessLabel: 'Celular com o Aplicativo.',
  },
  {
    description: [{ text: 'Preencha os seus dados...' }],
    descriptionLabel: 'Depois disso, preencha os seus dados.',
    imageAccessLabel: 'Celular com Aplicativo. Exemplo de formulário de cadastro.',
  },
  {
    description: [
      { text: 'Aceite o' },
      highlighted('”Termo de Uso”'),
      { text: 'e' },
      highlighted('“Política de Privacidade”'),
    ],
    descriptionLabel: 'Aceite o termo de uso e a política de privacidade',
    imageAccessLabel: 'Exemplo de termo de uso e política de privacidade.',
  },
  {
    description: [{ text: 'Confirme seu e-mail...' }],
    descriptionLabel: 'Por fim, confirme o seu e-mail.',
    imageAccessLabel: 'Imagem Email Enviado.',
  },
  {
    description: [
      { text: 'Agora' },
      highlighted('convide seus dependentes'),
      { text: 'e comece a usufruir do seu benefício!' },
    ],
    descriptionLabel:
      'Depois disso, é só convidar seus dependentes e começar a usufruir do seu benefício!',
    imageAccessLabel: 'Acesso principal do App.',
  },
];

/**
 * The third text gets id "3" and pictures.slides[2]. A position without a picture gives undefined,
 * which the optional `image` allows.
 */
export const slides: readonly Slide[] = texts.map((slide, position) => ({
  ...slide,
  id: String(position + 1),
  image: pictures.slides[position],
}));
