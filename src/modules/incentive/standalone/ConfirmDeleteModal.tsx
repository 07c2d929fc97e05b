/*
 * Asks about one file in a bottom sheet and passes the answer to its caller. It holds no state and
 * removes nothing itself: the caller opens and closes it through `active` and does the removal in
 * `onConfirm`.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import { BottomSheet } from '@/components/BottomSheet';
import { IconTile } from '@/components/icons';
import { ModalContent } from '@/components/ModalContent';
import { theme } from '@/theme';

type ConfirmDeleteModalProps = {
  /**
   * Left out, it counts as closed.
   */
  active?: boolean;
  /**
   * Chooses the wording only: true gives "receita", false gives "nota".
   */
  isSendingPrescription: boolean;
  onClose: () => void;
  /**
   * Pressing "Quero excluir" calls just this and not `onClose`, so the caller has to close the
   * sheet here, too.
   */
  onConfirm: () => void;
};

/** Asks the user to confirm before an attached file is removed from the request. */
export const ConfirmDeleteModal = ({
  active = false,
  isSendingPrescription,
  onClose,
  onConfirm,
}: ConfirmDeleteModalProps) => {
  const name = isSendingPrescription ? 'receita' : 'nota';
  return (
    <BottomSheet
      show={active}
      onClose={onClose}
      showCloseHeader={false}
      customBorderTopRadius={theme.v2.border.radius.xxl}
    >
      <ModalContent
        customIcon={
          <IconTile size={80} color={supportDanger[0]}>
            <Trash size={40} color={supportDanger[500]} strokeWidth={1.5} />
          </IconTile>
        }
        title={`Excluir ${name}`}
        description={`Você realmente deseja excluir esta ${name}?`}
        buttons={[
          { label: 'Quero excluir', variant: 'danger', onPress: onConfirm },
          { label: 'Cancelar', variant: 'terciary', onPress: onClose },
        ]}
      />
    </BottomSheet>
  );
};

const { supportDanger } = theme.v2.palette;
