/*
 * Asks for confirmation in a bottom sheet and passes the answer to the parent, which supplies the
 * wording and does the removal.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import { BottomSheet } from '@/components/BottomSheet';
import { IconTile } from '@/components/icons';
import { ModalContent } from '@/components/ModalContent';
import { theme } from '@/theme';

const { supportDanger } = theme.v2.palette;

type PrescriptionBottomSheetRemoveProps = {
  show: boolean;
  description: string;
  removeLabel: string;
  /**
   * Serves both the dismissed sheet and the button "Cancelar", so it must not remove anything.
   */
  onClose: () => void;
  /**
   * Runs without onClose being called here, so the parent also has to set show to false once the
   * removal is under way.
   */
  onRemove: () => void;
};

/** Asks before a prescription is removed for good. */
export const PrescriptionBottomSheetRemove = ({
  show,
  description,
  removeLabel,
  onClose,
  onRemove,
}: PrescriptionBottomSheetRemoveProps) => (
  <BottomSheet show={show} onClose={onClose} customBorderTopRadius={theme.v2.border.radius.xxl}>
    <ModalContent
      customIcon={
        <IconTile size={80} color={supportDanger[0]}>
          <Trash size={40} color={supportDanger[500]} strokeWidth={1.5} />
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
