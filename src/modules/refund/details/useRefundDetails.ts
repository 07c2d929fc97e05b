/*
 * Runs two requests in a row: first the refund by its id, then the names of its products, whose
 * ids are known from the first answer. The caller gets the refund once both are joined.
 */
import { useEffect, useMemo } from 'react';
import { createQuestion } from '@/services/graphql';
import { QUERY_GET_REFUND_PRODUCTS as QUERY } from '../documents';
import { formatCompleteRefund, formatRefundProducts } from '../models/requests';
import { useRefundRequest } from '../requests/useRefundRequest';
import { useRefundAnswer } from '../useRefundQuery';

/** Loads the details of a request. They are complete when the names of its products are loaded, too. */
export function useRefundDetails(id: string | undefined) {
  const { request, refundLoading, getRefundFromApi } = useRefundRequest();
  useEffect(() => {
    if (id) getRefundFromApi(id);
  }, [id, getRefundFromApi]);
  // Hides the previous request while another loads. The memo also keeps the object the same
  // between renders, as a new one each time would make the effect below ask again.
  const refund = useMemo(
    () => (request && !refundLoading ? formatCompleteRefund(request) : undefined),
    [request, refundLoading],
  );

  const { value: names, isLoading: areNamesLoading, ask } = useRefundAnswer(question);
  const needsNames = Boolean(refund?.products.length);
  useEffect(() => {
    if (!refund || !needsNames) return;
    // The number of ids is sent as the page size, so that one page has room for them.
    const ids = refund.products.map((product) => product.id ?? '');
    ask({ ids, refundProductsCount: ids.length });
  }, [refund, needsNames, ask]);

  const isLoading = refundLoading || (needsNames && areNamesLoading);
  if (isLoading) return { hasFailed: false };
  // Has to follow the loading check, because a missing value means failure just when nothing is
  // loading.
  if (!refund || (needsNames && !names)) return { hasFailed: true };
  const products = formatRefundProducts(refund.products, names ?? null);
  return { hasFailed: false, refund: { ...refund, products } };
}

const question = createQuestion(QUERY, {
  read: (data) => data.Products_products,
  about: ({ ids }) => [ids].flat().join(),
  takesStored: true,
});
