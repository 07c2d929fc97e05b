import type { LucideIcon } from 'lucide-react-native';
import Frown from 'lucide-react-native/icons/frown';
import Meh from 'lucide-react-native/icons/meh';
import Smile from 'lucide-react-native/icons/smile';
import { theme } from '@/theme';

const { neutral, supportDanger, supportSucess, supportWarning } = theme.v2.palette;

export type RatingOption = {
  /** The value that is sent to the service. */
  readonly level: 'Bad' | 'Regular' | 'Excellent';
  readonly label: string;
  /** The name and explanation in the sheet that asks for the confirmation. */
  readonly word: string;
  readonly sentence: string;
  readonly Face: LucideIcon;
  /** The colour of the face when it is chosen. */
  readonly color: string;
  readonly sheetColor: string;
  /** The colour of the text, dark enough to be read. */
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
