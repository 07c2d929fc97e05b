/*
 * Shows the reason and the purchase facts of a formatted refund, with a link to its receipts. The
 * refund arrives complete, while the document addresses come from a hook whose result the parent
 * passes in, so the facts can be read while the link is still loading. If there are no addresses
 * once loading has ended, a notice offers the hook's own load function as the retry.
 */
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { PartFailure } from '../components/PartFailure';
import type { CompleteRefund } from '../models/requests';
import { DocumentLink } from './DocumentLink';
import type { useRefundPictures } from './useRefundPictures';

interface SolicitationDataProps {
  refund: CompleteRefund;
  /**
   * The type follows the hook, so a change to what it returns shows up here when compiling.
   */
  documents: ReturnType<typeof useRefundPictures>;
  /** Called to open the receipts. */
  onPress: (urls: readonly string[]) => void;
}

/** The reason for the request, and the place and date of the purchase. */
export const RefundDetailsSolicitationData = ({
  refund,
  documents: { pictures, isLoading, load },
  onPress,
}: SolicitationDataProps) => {
  // An empty receipt list isn't a failure: the hook's result is then still an object, and the
  // notice appears just for a missing one.
  return (
    <View testID="componentRefundDetailsSolicitationData" style={styles.section}>
      <View>
        <TheText weight="bold" color="textSecondary">
          Motivo do pedido de reembolso
        </TheText>
        <TheText color="darkgrey">{refund.motive || 'Não informado'}</TheText>
      </View>
      <View style={styles.facts}>
        <TheText color="textSecondary" style={styles.name}>
          {refund.establishmentName}
        </TheText>
        <TheText color="darkgrey">CNPJ: {refund.establishmentCnpj}</TheText>
        <View style={styles.row}>
          <TheText color="darkgrey">Cidade: {refund.establishmentCity}</TheText>
          <TheText color="darkgrey">UF: {refund.establishmentStateAbbrev}</TheText>
        </View>
        <TheText color="darkgrey">Bairro: {refund.establishmentNeighborhood}</TheText>
        <TheText color="darkgrey">Data: {refund.purchaseAt}</TheText>
        <View style={[styles.row, styles.apart]}>
          <TheText color="darkgrey">N Cupom: {refund.receiptNumber}</TheText>
          <DocumentLink
            label="Cupom Fiscal"
            width={80}
            isLoading={isLoading}
            urls={pictures?.purchase}
            onPress={onPress}
          />
        </View>
      </View>
      {!pictures && !isLoading && (
        <PartFailure text="Não foi possível carregar os documentos." onRetry={load} />
      )}
    </View>
  );
};

/**
 * Rows wrap, so a long city name pushes the state to the next line.
 */
const styles = StyleSheet.create({
  section: { gap: 16, paddingHorizontal: 24 },
  facts: { gap: 4 },
  name: { fontSize: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 24 },
  apart: { justifyContent: 'space-between' },
});
