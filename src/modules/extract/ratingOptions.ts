/*
 * Holds the three ratings for a purchase, from worst to best, each with the level for the service,
 * its texts, an icon and a pair of colours.
 */
import type { LucideIcon } from 'lucide-react-native';
import Frown from 'lucide-react-native/icons/frown';
import Meh from 'lucide-react-native/icons/meh';
import Smile from 'lucide-react-native/icons/smile';
import { theme } from '@/theme';

const { neutral, supportDanger, supportSucess, supportWarning } = theme.v2.palette;

export type RatingOption = {
  /** As the service knows it. */
  readonly level: 'Bad' | 'Regular' | 'Excellent';
  /**
   * Can differ from word: the level Excellent is labelled Bom, while its confirmation says Boa.
   */
  readonly label: string;
  /** How the confirmation names and explains it. */
  readonly word: string;
  readonly sentence: string;
  readonly Face: LucideIcon;
  /**
   * The ground for the face. It has to be chosen together with ink: the warning tone goes with
   * neutral 900, the other two with white.
   */
  readonly color: string;
  /** The face on that colour. */
  readonly ink: string;
};

export const ratingOptions: readonly RatingOption[] = [
  {
    level: 'Bad',
    label: 'Ruim',
    word: 'Ruim',
    sentence: 'Tive problemas com o atendimento.',
    Face: Frown,
    color: supportDanger[500],
    ink: neutral.white,
  },
  {
    level: 'Regular',
    label: 'Regular',
    word: 'Regular',
    sentence: 'Realizei minha compra, mas pode melhorar',
    Face: Meh,
    color: supportWarning[300],
    ink: neutral[900],
  },
  {
    level: 'Excellent',
    label: 'Bom',
    word: 'Boa',
    sentence: 'Tudo certo com minha compra!',
    Face: Smile,
    color: supportSucess[500],
    ink: neutral.white,
  },
];
