import type { ReactElement } from 'react';
import { Loading } from '@/components/Loading';
import { graphQLErrorsOf } from '@/services/graphql';
import { LoadingError, NoAccessError, NotFoundError } from './ErrorTemplates';

export interface QueryResult {
  loading: boolean;
  /** Whether a lazy query has been started. Other queries don't have it. */
  called?: boolean;
  data?: object | null;
  error?: unknown;
  refetch: () => unknown;
}

export interface ProcessQueryOptions {
  size?: 'small' | 'large';
  showLoading?: boolean;
  /** Shown in place of the spinner. */
  loadingComponent?: ReactElement;
  /** Treats a query that has not been started as running. */
  processCalled?: boolean;
  showError?: boolean;
  showErrorOnEmptyData?: boolean;
  onError?: (error: unknown) => void;
}

/** What to draw in place of the screen's content, or `false` to draw the content itself. */
type QueryOutcome = ReactElement | null | false;

/** What a screen shows while its query runs, when it fails and when it finds nothing. */
export function processQuery(query: QueryResult, options: ProcessQueryOptions = {}): QueryOutcome {
  const {
    size = 'small',
    showLoading = true,
    loadingComponent,
    processCalled = false,
    showError = true,
    showErrorOnEmptyData = false,
    onError,
  } = options;
  const { called = true } = query;
  const retry = <LoadingError onRetry={() => query.refetch()} />;

  if (query.loading || (processCalled && !called)) {
    return showLoading ? (loadingComponent ?? <Loading size={size} />) : null;
  }
  if (!called) return false;
  if (!query.error || query.data) {
    if (query.data && Object.keys(query.data).length > 0) return false;
    return showError && showErrorOnEmptyData ? retry : null;
  }
  if (!showError) return null;

  onError?.(query.error);
  switch (graphQLErrorsOf(query.error)[0]?.statusCode) {
    case 404:
      return <NotFoundError />;
    case 403:
      return <NoAccessError />;
    default:
      return retry;
  }
}
