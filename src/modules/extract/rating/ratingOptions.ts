import type { LucideIcon } from 'lucide-react-native';
import Frown from 'lucide-react-native/icons/frown';
import Meh from 'lucide-react-native/icons/meh';
import Smile from 'lucide-react-native/icons/smile';
import { theme } from '@/theme';

const { neutral, supportDanger, supportSucess, supportWarning } = theme.v2.palette;

export type RatingOption = {
  /** As the service knows it. */
  readonly level: 'Bad' | 'Regular' | 'Excellent';
  readonly label: string;
  /** How the confirmation names and explains it. */
  readonly word: string;
  readonly sentence: string;
  readonly Face: LucideIcon;
  /** Of the face that counts, and of the one to confirm. */
  readonly color: string;
  readonly sheetColor: string;
  /** Of the words with it: they have to be read. */
  readonly textColor: string;
};

export const ratingOptions: readonly RatingOption[] = [
  {
    level: 'Bad',
    label: 'Ruim',
    word: 'Ruim',
    sentence: 'Tive problemas com o atendimento.',
    Face: Frown,
    color: supportDanger[500],
    sheetColor: supportDanger[500],
    textColor: supportDanger[500],
  },
  {
    level: 'Regular',
    label: 'Regular',
    word: 'Regular',
    sentence: 'Realizei minha compra, mas pode melhorar',
    Face: Meh,
    color: supportWarning[300],
    sheetColor: supportWarning[300],
    textColor: neutral[900],
  },
  {
    level: 'Excellent',
    label: 'Bom',
    word: 'Boa',
    sentence: 'Tudo certo com minha compra!',
    Face: Smile,
    color: supportSucess[700],
    sheetColor: supportSucess[500],
    textColor: neutral[900],
  },
];
