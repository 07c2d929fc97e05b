/*
 * Loads the sent prescriptions of the card named in the route and shows them under the member's
 * name. Once loading ends, the page shows the list, a retry block after a failure, or an empty
 * message, in that order of preference. A press on delete passes through `askToRemove`, and
 * `removal` then drives the confirmation sheet, which lies beside the page and not within its
 * content.
 */
import FileUp from 'lucide-react-native/icons/file-up';
import { View } from 'react-native';
import { IconTile } from '@/components/icons';
import { LoadingPage } from '@/components/Loading';
import { EmptyBlock } from '@/components/Notice';
import { Page } from '@/components/Page';
import { SectionTitle } from '@/components/SectionTitle';
import { useRoute } from '@/services/navigation';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import { useSale } from '../useSale';
import { ListFailed } from './ListFailed';
import { PrescriptionBottomSheetRemove } from './PrescriptionBottomSheetRemove';
import { PrescriptionListVorna } from './PrescriptionListVorna';
import { useSentPrescriptions } from './useSentPrescriptions';

/** Lists the prescriptions that were sent for one card of the family. */
export function PrescriptionListVornaScreen() {
  const { params } = useRoute<'prescription/list-vorna'>();
  // Called for its effect alone: when the route says the user came from "Home", the last purchase
  // is forgotten. The sale it returns is not needed.
  useSale();
  // No sale is given, so the card number is what selects the prescriptions.
  const { prescriptions, isLoading, hasFailed, reload, askToRemove, removal } =
    useSentPrescriptions(null, params?.cardNumber);

  // This return must stay below the hooks, which have to run in the same order on each render.
  if (isLoading) return <LoadingPage />;
  return (
    <View style={{ flex: 1 }}>
      <Page
        header={{
          title: allFirstLettersUpperCase(params?.name) ?? '',
          titleAccessibilityHint: 'Tela de receitas enviadas',
        }}
        contentStyle={{ gap: theme.v2.space.md }}
      >
        {prescriptions.length > 0 ? (
          <>
            <SectionTitle>Receitas enviadas</SectionTitle>
            <PrescriptionListVorna
              readonly
              prescriptions={[]}
              prescriptionListAPI={prescriptions}
              onRemoveApiPress={askToRemove}
            />
          </>
        ) : hasFailed ? (
          <ListFailed onRetry={reload} />
        ) : (
          <EmptyBlock
            picture={
              <IconTile accessibilityLabel="Ícone de cartão">
                <FileUp size={80} color={theme.v2.palette.primaryVorna.key} strokeWidth={1.5} />
              </IconTile>
            }
          >
            Nenhuma receita foi encontrada.
          </EmptyBlock>
        )}
      </Page>
      <PrescriptionBottomSheetRemove {...removal} look="vorna" />
    </View>
  );
}
