/*
 * Lists the prescriptions sent for the card in the route's parameters, under the name that came
 * with it. One hook supplies the list, its loading and failure state and the removal. A row's
 * remove action only asks; the bottom sheet at the end gets the `removal` props to confirm it, and
 * a spinner covers the page while `isRemoving` is set.
 */
import FileUp from 'lucide-react-native/icons/file-up';
import { View } from 'react-native';
import { IconTile } from '@/components/icons';
import { EmptyBlock } from '@/components/Notice';
import { OverlaySpinner } from '@/components/OverlaySpinner';
import { Page } from '@/components/Page';
import { SectionTitle } from '@/components/SectionTitle';
import { useNavigation, useRoute } from '@/services/navigation';
import { isPurchase } from '@/services/prescriptions';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import { ListFailed } from '../components/ListFailed';
import { PictureItemVorna } from '../components/PictureItemVorna';
import { PrescriptionBottomSheetRemove } from '../components/PrescriptionBottomSheetRemove';
import { PrescriptionSkeleton } from '../components/PrescriptionSkeleton';
import { useSale } from '../hooks/useSale';
import { useSentPrescriptions } from '../hooks/useSentPrescriptions';

/** What was sent for one card of the family. */
export function PrescriptionListVornaScreen() {
  const { goBack } = useNavigation();
  const { params } = useRoute<'prescription/list-vorna'>();
  // Used only to decide whether rows can be removed: during a purchase they get no `onRemove`.
  const sale = useSale();
  // Null stands in for the purchase, so the card number is the only thing passed to choose the
  // prescriptions.
  const { prescriptions, isLoading, isRemoving, hasFailed, reload, askToRemove, removal } =
    useSentPrescriptions(null, params?.cardNumber);

  // The order of the branches matters. Rows come first, so a list already in hand stays visible
  // during a reload or after a failed one. The empty text comes last, so it is not shown while
  // loading or after a failure. Each row but the last has a divider: of three rows, positions 0
  // and 1 are below 2 and get one.
  return (
    <View style={{ flex: 1 }}>
      <Page
        header={{
          title: allFirstLettersUpperCase(params?.name) ?? '',
          titleAccessibilityHint: 'Tela de receitas enviadas',
          backButtonAccessibilityHint: 'Botão de voltar para tela anterior',
          onPressBack: goBack,
        }}
      >
        {prescriptions.length > 0 ? (
          <>
            <SectionTitle>Receitas enviadas</SectionTitle>
            {prescriptions.map((prescription, position) => (
              <PictureItemVorna
                key={prescription.id}
                data={prescription}
                hasDivider={position < prescriptions.length - 1}
                onRemove={isPurchase(sale) ? undefined : () => askToRemove(prescription)}
              />
            ))}
          </>
        ) : isLoading ? (
          <PrescriptionSkeleton rows={4} hasTitle />
        ) : hasFailed ? (
          <ListFailed onRetry={reload} />
        ) : (
          <EmptyBlock
            picture={
              <IconTile size={80} accessibilityLabel="Ícone de cartão">
                <FileUp size={40} color={theme.v2.palette.primaryVorna.key} strokeWidth={1.5} />
              </IconTile>
            }
          >
            Nenhuma receita foi encontrada.
          </EmptyBlock>
        )}
      </Page>
      {isRemoving && <OverlaySpinner />}
      <PrescriptionBottomSheetRemove
        {...removal}
        description="Você realmente deseja excluir esta receita da sua lista?"
        removeLabel="Quero excluir receita"
      />
    </View>
  );
}
