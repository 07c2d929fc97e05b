/*
 * Shows one refund request, found by the process number in the route. Two hooks load side by side:
 * `useRefundDetails` gives the request, without which only a spinner is drawn, and
 * `useRefundPictures` gives the documents, whose links have a loading state of their own. So the
 * page can appear before its documents do. If the request fails to load, an effect reports the
 * error and leaves the screen.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Hr } from '@/components/Hr';
import { Loading } from '@/components/Loading';
import { ScreenScroll } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { GENERAL_ERROR } from '@/services/connectivity';
import { useNavigation, useRoute } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { RefundPill } from '../components/RefundPill';
import { DocumentLink } from './DocumentLink';
import { RefundDetailsObservation } from './RefundDetailsObservation';
import { RefundDetailsProduct } from './RefundDetailsProduct';
import { RefundDetailsSolicitationData } from './RefundDetailsSolicitationData';
import { RefundDetailsTotal } from './RefundDetailsTotal';
import { RefundProgress } from './RefundProgress';
import { useRefundDetails } from './useRefundDetails';
import { useRefundPictures } from './useRefundPictures';

/** The details of a request: its status, its products and its documents. */
export const RefundDetails = () => {
  // Without params the number is undefined, and both hooks below are still called with it, as
  // React needs the same hooks on each render.
  const { processNumber } = useRoute<'refund/refund-details'>().params ?? {};
  const { navigate, goBack, isFocused } = useNavigation();
  const { addError } = useStatus();
  // Has no part in `hasFailed`, so missing documents don't close the page.
  const pictures = useRefundPictures(processNumber);
  const { refund, hasFailed } = useRefundDetails(processNumber);
  // Runs as an effect because reporting an error and navigating change state outside this
  // component, which must not happen while it renders.
  useEffect(() => {
    // While another screen is in front, the user gets no message about a request that they aren't
    // looking at, and no step back.
    if (!hasFailed || !isFocused()) return;
    addError({ message: GENERAL_ERROR });
    goBack();
  }, [hasFailed, isFocused, addError, goBack]);

  // Has to stay below the hooks: a return above one of them would change how many run from one
  // render to the next, and React would throw.
  if (!refund) {
    return (
      <View style={styles.loading}>
        <Loading />
      </View>
    );
  }
  // Works in two steps: the title is fixed while rendering, the urls follow on the press.
  // `open('Receitas enviadas')` gives the function that `DocumentLink` later calls with its own
  // urls.
  const open = (title: string) => (urls: readonly string[]) =>
    navigate('refund/refund-details-receipt-list', { urls, title });

  // A cancelled request gets a sentence in place of its progress. The observation doesn't depend
  // on that: it appears as soon as there is one reason for rejection.
  return (
    <ScreenScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View testID="componentRefundDetailsHeader" style={styles.header}>
        <TheText variant="h4" fullWidth={false} color="textSecondary" accessibilityRole="header">
          Processo {refund.id}
        </TheText>
        <RefundPill status={refund.status} />
      </View>
      {refund.isCanceled ? (
        <View style={styles.margin}>
          <TheText weight="bold" color="textSecondary">
            Essa solicitação de reembolso foi cancelada
          </TheText>
        </View>
      ) : (
        <RefundProgress refund={refund} />
      )}
      {refund.rejectReasons.length > 0 && <RefundDetailsObservation motivo={refund.motiveCancel} />}
      <Hr />
      <RefundDetailsSolicitationData
        refund={refund}
        documents={pictures}
        onPress={open('Cupons enviados')}
      />
      <Hr />
      {refund.products.length > 0 && (
        <View testID="maskedText" style={styles.products}>
          <View style={styles.header}>
            <TheText weight="medium" color="textSecondary" accessibilityRole="header">
              Produtos
            </TheText>
            <DocumentLink
              label="Receita Médica"
              width={100}
              isLoading={pictures.isLoading}
              urls={pictures.pictures?.prescription}
              onPress={open('Receitas enviadas')}
            />
          </View>
          {refund.products.map((product, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a request may have a product twice
            <RefundDetailsProduct key={place} {...product} />
          ))}
        </View>
      )}
      <RefundDetailsTotal totalValue={refund.totalValue} refundValue={refund.refundValue} />
      <Hr />
    </ScreenScroll>
  );
};

/**
 * `page` has no padding at the sides, so each section brings its own 24 points. `products` adds
 * none, because its header and each product already have theirs; a second one would indent them
 * twice.
 */
const styles = StyleSheet.create({
  loading: { height: '90%', justifyContent: 'center' },
  page: { gap: 24, paddingTop: 8, paddingBottom: 48 },
  margin: { paddingHorizontal: 24 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 24,
  },
  products: { gap: 16 },
});
