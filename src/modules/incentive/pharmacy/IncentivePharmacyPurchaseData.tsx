/*
 * Lets people pick purchases made with the pharmacy benefit and request the incentive for them.
 * `usePurchases` supplies the purchases, `useSelection` keeps track of the chosen ones, and
 * `usePurchasesRequest` sends them. The screen itself holds no state: it connects the three hooks
 * and chooses between the list, a placeholder and a failure message. Tapping through to a purchase
 * opens its details in the extract.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { SpokenText } from '@/components/LiveMessage';
import { FailedBlock } from '@/components/Notice';
import { Page } from '@/components/Page';
import { RowSkeleton } from '@/components/Skeleton';
import { VornaText } from '@/components/VornaText';
import type { PurchaseDetail } from '@/records/purchase';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { requestHeader } from '../request/header';
import { NO_LABEL } from '../request/useSending';
import { PharmacyIncentiveList } from './PharmacyIncentiveList';
import { usePurchases } from './usePurchases';
import { usePurchasesRequest } from './usePurchasesRequest';
import { useSelection } from './useSelection';

/** Requests the incentive for purchases that were made with the pharmacy benefit. */
export const IncentivePharmacyPurchaseData = () => {
  const { push } = useNavigation();
  const { members, loading, load, loadSent } = usePurchases();
  // The selection is built on the loaded purchases, so this has to follow `usePurchases`.
  // `members` is still undefined during the first load, and the hook has to cope with that.
  const { selection, toggle } = useSelection(members);

  // The sending hook gets both loaders from `usePurchases`, so it works on the same purchases that
  // this screen shows and needs no second copy of them.
  const [send, isSending] = usePurchasesRequest({ selection, load, loadSent });

  // `push` puts a new screen on top, so going back returns to this list. Each purchase gets the
  // same options; only `detail` differs.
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

  // The shared header is spread first, so the title and hint given after it win. The purchases are
  // tested before `loading`: once there is a list, a later load doesn't replace it with the
  // placeholder, nor a failed one with the error. An empty list is truthy and goes to the list
  // component, too. The failure block appears only if there are no purchases and no load is
  // running, and its retry calls `load`. The button needs at least one selected purchase; its
  // accessibility label stays the same while the visible label changes during sending.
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
      <SpokenText text={isSending ? 'Enviando' : undefined} />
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

/**
 * `flex: 1` lets the warning's text take the width beside the icon and wrap there. `section` is
 * used twice, to set off the heading of the list and the button from what comes before them.
 */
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
