/*
 * Presents a confirmation sheet whose texts depend on whether the card is blocked and whether it
 * is physical. Cancelling or dismissing it calls `setIsVisible(false)`, while confirming calls
 * only the handler. The parent has to close the sheet once the request is done.
 */
import Lock from 'lucide-react-native/icons/lock';
import { memo } from 'react';
import { BottomSheet } from '@/components/BottomSheet';
import { IconTile } from '@/components/icons';
import { ModalContent } from '@/components/ModalContent';
import { theme } from '@/theme';

interface SettingBlockUnblockCardProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  /**
   * Receives no direction, so `isBlocked` must describe the same state that the handler acts on.
   * Otherwise the question and the action would differ.
   */
  handleBlockUnblockCard: () => void;
  isBlocked: boolean;
  isPhysical: boolean;
  /**
   * Disables the confirm button and changes its label while a request runs, so a second press
   * cannot start another one. Cancelling stays possible.
   */
  isLoadingRequest: boolean;
}

/** Asks the user to confirm before a card is blocked or unblocked. */
export const SettingBlockUnblockCard = memo(function BlockingSheet({
  isVisible,
  setIsVisible,
  handleBlockUnblockCard,
  isBlocked,
  isPhysical,
  isLoadingRequest,
}: SettingBlockUnblockCardProps) {
  const kind = isPhysical ? 'físico' : 'virtual';
  // Names the action, not the state: an active physical card gives "Sim, quero bloquear" and a
  // question about the "cartão físico".
  const verb = isBlocked ? 'desbloquear' : 'bloquear';
  const close = () => setIsVisible(false);

  return (
    <BottomSheet show={isVisible} onClose={close} customBorderTopRadius={32}>
      <ModalContent
        customIcon={
          <IconTile size={80} color={theme.v2.palette.primaryVorna[100]}>
            <Lock size={48} color={theme.v2.palette.primaryVorna.key} />
          </IconTile>
        }
        title={isBlocked ? 'Desbloquear cartão' : 'Bloquear cartão'}
        description={
          isBlocked
            ? `Você deseja desbloquear seu cartão ${kind}?`
            : `Você deseja bloquear temporariamente seu cartão ${kind}?\n\n\tEnquanto estiver bloqueado nenhuma transação será feita com seu cartão e poderá ser desbloqueado a qualquer momento.`
        }
        buttons={[
          {
            label: isLoadingRequest ? 'Carregando' : `Sim, quero ${verb}`,
            disabled: isLoadingRequest,
            onPress: handleBlockUnblockCard,
          },
          { label: 'Cancelar', variant: 'terciary', onPress: close },
        ]}
      />
    </BottomSheet>
  );
});
