import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useAnotherTry } from '@/services/status';
import { formatRefund } from '../models/requests';
import { useRefundRequest } from './useRefundRequest';

/** Says why a request was rejected. The reasons are loaded each time. */
export const RejectReasons = ({ id }: { id: string }) => {
  const { request, refundLoading, getRefundFromApi } = useRefundRequest();
  useEffect(() => {
    if (id) getRefundFromApi(id);
  }, [id, getRefundFromApi]);

  const tryAgain = useAnotherTry(() => getRefundFromApi(id));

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
        <>
          <TheText variant="body2" color="darkgrey">
            Não foi possível carregar os motivos.
          </TheText>
          <TheButton
            testID="RejectReasons-retryButton"
            variant="text"
            color="primary"
            onPress={tryAgain}
          >
            Tentar novamente
          </TheButton>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ text: { gap: 4 } });
