import { useApolloClient } from '@apollo/client/react';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { FailedBlock } from '@/components/Notice';
import { Page } from '@/components/Page';
import { RowSkeleton } from '@/components/Skeleton';
import { VornaText } from '@/components/VornaText';
import type { PurchaseDetail } from '@/records/purchase';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { getNewUrlForPrescription } from '@/services/prescriptions';
import { theme } from '@/theme';
import { MUTATION_SEND_INCENTIVE_PHARMACY_DATA } from '../documents';
import { requestHeader } from '../request/header';
import { NO_LABEL, useSending } from '../request/useSending';
import { PharmacyIncentiveList } from './PharmacyIncentiveList';
import { purchaseAlreadySent, requestOf } from './purchases';
import { readPrescriptions } from './readPrescriptions';
import { usePurchases } from './usePurchases';
import { useSelection } from './useSelection';

/** Requests the incentive for purchases that were made with the pharmacy benefit. */
export const IncentivePharmacyPurchaseData = () => {
  const { push } = useNavigation();
  const [{ beneficiary }] = useBeneficiaryService();
  const client = useApolloClient();
  const { members, loading, load, loadSent } = usePurchases();
  const { selection, toggle } = useSelection(members);

  const [send, isSending] = useSending({
    lock: 'incentive-purchases',
    findUnsent: async () => {
      // A purchase may have lost its documents since the list was loaded. It leaves the choice then.
      load();
      const sent = await loadSent();
      return selection.filter(({ detail }) => !purchaseAlreadySent(detail, sent));
    },
    send: async (purchases, hasLeft) => {
      const incentives = await Promise.all(
        purchases.map(async ({ detail, dependent }) => {
          const originals = await readPrescriptions(client, detail);
          const copies = originals.map((url) => getNewUrlForPrescription(url, beneficiary));
          return requestOf(detail, dependent, await Promise.all(copies));
        }),
      );
      if (hasLeft()) return undefined;
      const mutation = MUTATION_SEND_INCENTIVE_PHARMACY_DATA;
      const { data } = await client.mutate({ mutation, variables: { incentives } });
      loadSent().catch(() => undefined);
      return data?.VornaWallet_requestPharmacyBenefitIncentive;
    },
  });

  const goToDetails = (detail: PurchaseDetail) =>
    push('extract', {
      screen: 'extract/extract-detail',
      params: {
        detail,
        isAllowedSendInvoice: true,
        sendInvoiceLimitDays: '360',
        isAllowedSendReceita: true,
        isFromSbe: true,
      },
    });

  return (
    <Page
      header={{
        ...requestHeader,
        title: 'Solicitar com benefício\nfarmácia',
        titleAccessibilityHint:
          'Tela de solicitação do incentivo saúde com utilizando receitas do vezizuder avovarav',
      }}
      headerScrolls
      contentStyle={styles.page}
    >
      <VornaText kind="title">{'Compras com benefício\nfarmácia'}</VornaText>
      <VornaText tone="quiet">
        As compras realizadas com o Vezizuder avovarav também são elegíveis ao Programa de incentivo
        à saúde!
      </VornaText>
      <View style={styles.warning}>
        <TriangleAlert size={24} color={supportWarning[700]} />
        <VornaText kind="secondary" style={styles.warningText}>
          Para solicitar o incentivo, a receita médica e a nota fiscal precisam estar anexadas.
        </VornaText>
      </View>
      <VornaText kind="section" style={styles.section}>
        Últimas transações (60 dias)
      </VornaText>
      <VornaText tone="quiet">
        Selecione as transações que deseja solicitar seu incentivo saúde.
      </VornaText>
      {members ? (
        <PharmacyIncentiveList
          usersExtract={members}
          purchasesSelected={selection}
          goToDetails={goToDetails}
          handleAddPurchase={toggle}
        />
      ) : loading ? (
        <RowSkeleton rows={4} />
      ) : (
        <FailedBlock onRetry={load}>Não foi possível carregar suas compras.</FailedBlock>
      )}
      <BusyButton
        label="Enviar solicitação"
        busyLabel={NO_LABEL}
        accessibilityLabel="Enviar solicitação"
        size="lg"
        fullWidth
        disabled={isSending || selection.length === 0}
        isBusy={isSending}
        onPress={send}
        style={styles.section}
      />
    </Page>
  );
};

const { supportWarning } = theme.v2.palette;
const { space, border } = theme.v2;

const styles = StyleSheet.create({
  page: { gap: space.sm },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.md,
    borderRadius: border.radius.sm,
    backgroundColor: supportWarning[0],
  },
  warningText: { flex: 1 },
  section: { marginTop: space.md },
});
