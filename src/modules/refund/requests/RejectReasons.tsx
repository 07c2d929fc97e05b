/*
 * Loads one request by its id and lists its reject reasons, or offers a retry if there is no
 * request to show. The card mounts it only while it's open, so each opening runs the effect and
 * asks again.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { TheText } from '@/components/TheText';
import { PartFailure } from '../components/PartFailure';
import { formatRefund } from '../models/requests';
import { useRefundRequest } from './useRefundRequest';

/** Says why a request was rejected. The reasons are loaded each time. */
export const RejectReasons = ({ id }: { id: string }) => {
  const { request, refundLoading, getRefundFromApi } = useRefundRequest();
  useEffect(() => {
    // Without an id nothing is asked. A new id leads to a new load.
    if (id) getRefundFromApi(id);
  }, [id, getRefundFromApi]);

  // The spinner replaces the whole text, also during a retry, so the retry button can't be pressed
  // twice.
  if (refundLoading) return <Loading size="small" />;
  return (
    <View style={styles.text}>
      <TheText color="textSecondary" weight="medium">
        Observação do time Tavelmira
      </TheText>
      {request ? (
        formatRefund(request).rejectReasons.map(({ description }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two products may have the same reason
          <TheText key={place} variant="body2" color="darkgrey">
            {description}
          </TheText>
        ))
      ) : (
        <PartFailure
          text="Não foi possível carregar os motivos."
          onRetry={() => getRefundFromApi(id)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ text: { gap: 4 } });
