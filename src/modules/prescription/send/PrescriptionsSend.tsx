/*
 * Shows one of four pages for the pictures waiting to be sent: loading, progress, success or the
 * summary with its buttons. `useSendPrescriptions` holds the state and does the work; this
 * component picks the page and turns records into rows. Pressing send starts a shipment, which
 * switches to the progress page and, if everything arrived, to the success page.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { IconTile } from '@/components/icons';
import { LoadingPage } from '@/components/Loading';
import { EmptyBlock } from '@/components/Notice';
import { OutcomePage } from '@/components/OutcomePage';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { AttachmentLayers } from '../attach/AttachmentLayers';
import { BusyPage } from '../attach/BusyPage';
import { PrescriptionTitle } from '../PrescriptionTitle';
import { PrescriptionItem } from '../picture/PrescriptionItem';
import { RecipeSent, RecipeUploadIcon } from '../recipeIcons';
import { rowOfRecord } from '../rows';
import { SUCCESS, useSendPrescriptions } from './useSendPrescriptions';

const { palette, space, border } = theme.v2;

/** The summary of the pictures that can be sent. It sends them and shows the progress. */
export function PrescriptionsSend() {
  // `actions` collects what is left: `send`, `remove` and `finish`.
  const { records, picture, nameOf, isSending, isEarlier, hasSent, ...actions } =
    useSendPrescriptions();
  // `take` and `isCheckUsed` are used here; the rest is passed on to the layers around the
  // summary.
  const { take, isCheckUsed, ...layers } = picture;

  // Tested before `hasSent`, which is never reset, so a running shipment shows its progress even
  // after an earlier success.
  if (isSending) {
    // Until the pictures are read, nobody knows whether they are the ones that are being sent.
    if (!records) return <LoadingPage />;
    // `isEarlier` is true if a listed picture is not in the shipment: with b listed while only a
    // is being sent, the title speaks of the earlier prescription. An empty list counts as the
    // shipment's own.
    return (
      <BusyPage
        icon={<RecipeUploadIcon color="brand-terciary-800" />}
        title={isEarlier ? 'Enviando sua receita anterior' : 'Enviando sua receita'}
      />
    );
  }
  // Set only when at least one picture was sent, none failed or stayed unbound, and `hasLeft` is
  // false. A partial result returns to the summary instead.
  if (hasSent) {
    return (
      <OutcomePage
        icon={
          <IconTile color={palette.terciaryBrand[100]}>
            <RecipeSent />
          </IconTile>
        }
        title={SUCCESS}
        text="Sua receita já está disponível para consulta e uso."
        buttonLabel="Ir para receitas anexadas"
        onPress={actions.finish}
      />
    );
  }
  // While `records` is undefined, neither the empty text nor a row appears; the text needs a list
  // that was read and has length 0. A picture without a result shows as being checked even if
  // `isCheckUsed` is false, as `rowOfRecord` sets that status by itself.
  return (
    <AttachmentLayers {...layers}>
      <Page
        scrolls={false}
        footer={
          <>
            <Button fullWidth label="Enviar" onPress={() => void actions.send()} />
            <Button
              fullWidth
              variant="secondary"
              label="Anexar nova receita"
              accessibilityLabel="Adicionar outra"
              onPress={take}
            />
          </>
        }
      >
        <PrescriptionTitle title="Resumo de envio" />
        <ScrollView contentContainerStyle={styles.content}>
          {isCheckUsed && (
            <View style={styles.warning}>
              <TriangleAlert size={24} color={palette.supportWarning[700]} />
              <VornaText kind="secondary" style={styles.warningText}>
                Somente as receitas aprovadas serão enviadas e ficarão disponíveis no aplicativo.
              </VornaText>
            </View>
          )}
          {records?.length === 0 && <EmptyBlock>Nenhuma receita aguarda o envio.</EmptyBlock>}
          {records?.map((record, position) => (
            <PrescriptionItem
              key={record.uuid}
              row={rowOfRecord(record, nameOf(record), isCheckUsed)}
              hasDivider={position < records.length - 1}
              onRemove={() => void actions.remove(record)}
            />
          ))}
        </ScrollView>
      </Page>
    </AttachmentLayers>
  );
}

/**
 * `flex: 1` on the text keeps it within the row beside the icon, so it wraps.
 */
const styles = StyleSheet.create({
  content: { padding: space.lg, paddingTop: space.xs },
  warning: {
    marginBottom: space.md,
    flexDirection: 'row',
    gap: space.sm,
    padding: space.md,
    borderRadius: border.radius.sm,
    backgroundColor: palette.supportWarning[0],
  },
  warningText: { flex: 1 },
});
