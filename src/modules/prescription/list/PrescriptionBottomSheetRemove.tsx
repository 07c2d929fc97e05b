/*
 * Shows a bottom sheet with a trash icon, a question and two buttons, one to remove and one to
 * cancel. The sheet holds no state: the parent controls it with `show` and acts on the two
 * callbacks. The wording and the icon's colours come from a table with one entry per interface.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import { BottomSheet } from '@/components/BottomSheet';
import { IconTile } from '@/components/icons';
import { ModalContent } from '@/components/ModalContent';
import { theme } from '@/theme';
import { REFUSED } from '../colors';

type PrescriptionBottomSheetRemoveProps = {
  show: boolean;
  /** The interface of the screen that opens the sheet. */
  look: keyof typeof looks;
  onClose: () => void;
  /**
   * The sheet does not call `onClose` after this, so the parent has to set `show` to false itself
   * once the user has confirmed.
   */
  onRemove: () => void;
};

/** Asks the user to confirm before a prescription is removed for good. */
export const PrescriptionBottomSheetRemove = ({
  show,
  look,
  onClose,
  onRemove,
}: PrescriptionBottomSheetRemoveProps) => {
  const { width, ground, description, removeLabel } = looks[look];
  return (
    <BottomSheet show={show} onClose={onClose} customBorderTopRadius={theme.v2.border.radius.xxl}>
      <ModalContent
        customIcon={
          <IconTile size={80} color={ground}>
            <Trash width={width} height={48} color={REFUSED.icon} strokeWidth={1.5} />
          </IconTile>
        }
        title="Excluir receita"
        description={description}
        buttons={[
          { label: removeLabel, variant: 'danger', onPress: onRemove },
          { label: 'Cancelar', variant: 'terciary', onPress: onClose },
        ]}
      />
    </BottomSheet>
  );
};

/**
 * The keys are the values that `look` accepts, so a new interface only needs a new entry with the
 * same four fields.
 */
const looks = {
  classic: {
    width: 49,
    ground: REFUSED.ground,
    description:
      'Você realmente deseja excluir esta receita? Lembre-se de que, ao excluir uma receita, a ação não poderá ser desfeita.',
    removeLabel: 'Quero excluir',
  },
  vorna: {
    width: 48,
    ground: theme.v2.palette.supportDanger[0],
    description: 'Você realmente deseja excluir esta receita da sua lista?',
    removeLabel: 'Quero excluir receita',
  },
} as const;
