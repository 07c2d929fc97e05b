import { useEffect, useMemo } from 'react';
import { createAnswers, type Question, useLastAnswer } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { QUERY_GET_REFUND_PRODUCTS as QUERY } from '../documents';
import { formatCompleteRefund, formatRefundProducts } from '../models/requests';
import { useRefundRequest } from '../requests/useRefundRequest';
import { useRefundQuery } from '../useRefundQuery';

/** Loads the details of a request. They are complete when the names of its products are loaded, too. */
export function useRefundDetails(id: string | undefined) {
  const { request, refundLoading, getRefundFromApi } = useRefundRequest();
  useEffect(() => {
    if (id) getRefundFromApi(id);
  }, [id, getRefundFromApi]);
  const refund = useMemo(
    () => (request && !refundLoading ? formatCompleteRefund(request) : undefined),
    [request, refundLoading],
  );

  const run = useRefundQuery(QUERY);
  const { value: names, isLoading: areNamesLoading, ask } = useLastAnswer(run, question);
  const needsNames = Boolean(refund?.products.length);
  useEffect(() => {
    if (!refund || !needsNames) return;
    const ids = refund.products.map((product) => product.id ?? '');
    ask({ ids, refundProductsCount: ids.length });
  }, [refund, needsNames, ask]);

  const isLoading = refundLoading || (needsNames && areNamesLoading);
  if (isLoading) return { hasFailed: false };
  if (!refund || (needsNames && !names)) return { hasFailed: true };
  const products = formatRefundProducts(refund.products, names ?? null);
  return { hasFailed: false, refund: { ...refund, products } };
}

const question: Question<typeof QUERY, ResultOf<typeof QUERY>['Products_products']> = {
  read: (data) => data.Products_products,
  about: ({ ids }) => [ids].flat().join(),
  takesStored: true,
  answers: createAnswers(),
};
