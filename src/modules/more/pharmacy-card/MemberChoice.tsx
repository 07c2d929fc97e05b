/*
 * Offers the holder and the dependents as options in a bottom sheet and opens the card screen
 * again for the chosen one. `show` is constantly true, so the parent displays the sheet by
 * mounting it and takes it away when `onClose` is called.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import type { ButtonProps } from '@/components/Button';
import { ModalContent } from '@/components/ModalContent';
import type { FamilyCard } from '@/records/card';
import type { PharmacyCardParams } from '@/routes/more';
import { logEvent } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

/** Lets the user choose the family member whose card is shown. */
export const MemberChoice = ({
  card,
  holder,
  dependents,
  onClose,
}: PharmacyCardParams & { onClose: () => void }) => {
  const { replace } = useNavigation();

  // Makes one button of the list. The option whose name equals that of the shown card is disabled.
  const option = (member: FamilyCard, description: string): ButtonProps => ({
    label: member.name ?? '',
    description,
    accessibilityLabel: `${description} - ${member.name ?? ''}`,
    variant: 'option',
    disabled: card.name === member.name,
    icon: arrow,
    onPress: () => {
      // A switch back to the holder is not logged.
      if (member.type === 'dependent') {
        logEvent('click_trocar_beneficiario', { tipo_beneficiario: member.type });
      }
      onClose();
      // Holder and dependents go along, so that the next card screen can offer the same choice.
      replace('more/card-details-pharmacy', { card: member, holder, dependents });
    },
  });

  return (
    <BottomSheet show onClose={onClose} customBorderTopRadius={32}>
      <ModalContent
        type="option"
        title="Selecione o beneficiário"
        buttons={[
          ...(holder ? [option(holder, 'Títular')] : []),
          ...dependents.map((dependent) => option(dependent, 'Dependente')),
        ]}
      />
    </BottomSheet>
  );
};

/**
 * One element serves all options, since nothing in it depends on the member.
 */
const arrow = (
  <View
    accessibilityLabel="Ir para extrato"
    accessibilityHint="CLique para ir para o extrato do benefício"
  >
    <ChevronRight size={16} color={theme.v2.palette.neutral[600]} />
  </View>
);
