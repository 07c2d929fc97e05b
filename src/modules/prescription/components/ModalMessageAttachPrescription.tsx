/*
 * Puts the advice about attaching a prescription into a bottom sheet and reports the user's answer
 * through a single callback. Dismissing the sheet gives false, and the button "Entendi" gives
 * true.
 */
import { BottomSheet } from '@/components/BottomSheet';
import { IconTile } from '@/components/icons';
import { ModalContent } from '@/components/ModalContent';
import { theme } from '@/theme';
import { RecipeUploadIcon } from './recipeIcons';

type Props = {
  /**
   * Set by the parent, which has to react to onClose, since neither answer changes this value
   * here.
   */
  visible: boolean;
  /** Called with true when the user goes on. */
  onClose: (isConfirmed: boolean) => void;
};

/** What a prescription has to show, before one is attached. */
export const ModalMessageAttachPrescription = ({ visible, onClose }: Props) => (
  <BottomSheet
    show={visible}
    onClose={() => onClose(false)}
    customBorderTopRadius={theme.v2.border.radius.xxl}
  >
    <ModalContent
      customIcon={
        <IconTile color={theme.v2.palette.terciaryBrand[100]}>
          <RecipeUploadIcon color="brand-primary-900" />
        </IconTile>
      }
      title="Anexar receita"
      description="Antes de seguir com o anexo de sua receita, verifique se o documento apresenta data e o CRM/CRO do profissional prescrição."
      buttons={[{ label: 'Entendi', onPress: () => onClose(true) }]}
    />
  </BottomSheet>
);
