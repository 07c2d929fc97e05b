/*
 * Checks what `processQuery` returns for the states of a query, and that a failure is reported and
 * can be retried. The table cases lay a partial query over an idle one and compare the returned
 * element's type without rendering it. The last test renders the outcome and presses its button.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Loading } from '@/components/Loading';
import { LoadingError, NoAccessError, NotFoundError } from './ErrorTemplates';
import { type ProcessQueryOptions, processQuery, type QueryResult } from './processQuery';

/**
 * A lazy query that hasn't been started. The cases override single fields of it.
 */
const idle = { loading: false, called: false, refetch: () => undefined };
const done = { ...idle, called: true };
/**
 * The status code is spread in, because TypeScript would refuse an unknown key written directly in
 * the literal.
 */
const failed = (statusCode: number) =>
  new CombinedGraphQLErrors({ errors: [{ message: 'Falha', ...{ statusCode } }] });

/**
 * The last column is the expected component, `null` for drawing nothing, or `false` for drawing
 * the content itself. In 'run by itself', `called: undefined` replaces the idle `false`, so the
 * default of `true` in `processQuery` applies, as for a query that isn't lazy.
 */
const cases: [string, Partial<QueryResult>, ProcessQueryOptions, unknown][] = [
  ['not run yet', idle, {}, false],
  ['not run yet, counted as running', idle, { processCalled: true }, Loading],
  ['running', { ...done, loading: true }, {}, Loading],
  ['running, nothing to show', { ...done, loading: true }, { showLoading: false }, null],
  ['run by itself', { called: undefined, error: failed(500) }, {}, LoadingError],
  ['data', { ...done, data: { a: 1 } }, {}, false],
  ['data and an error', { ...done, data: { a: 1 }, error: failed(500) }, {}, false],
  ['empty data', { ...done, data: {} }, {}, null],
  ['empty data as an error', { ...done, data: {} }, { showErrorOnEmptyData: true }, LoadingError],
  ['not found', { ...done, error: failed(404) }, {}, NotFoundError],
  ['forbidden', { ...done, error: failed(403) }, {}, NoAccessError],
  ['server error', { ...done, error: failed(500) }, {}, LoadingError],
  ['network failure', { ...done, error: new Error('Network error') }, {}, LoadingError],
  ['errors hidden', { ...done, error: failed(404) }, { showError: false }, null],
];

test.each(cases)('%s', (_, query, options, expected) => {
  const outcome = processQuery({ ...idle, ...query }, options);
  // `null` and `false` have no type and are compared as they are, which keeps the two outcomes
  // apart.
  expect(outcome ? outcome.type : outcome).toBe(expected);
});

test('a failed query is reported and can be run again', () => {
  const refetch = jest.fn();
  const onError = jest.fn();
  const error = failed(500);
  const outcome = processQuery({ ...done, refetch, error }, { onError });
  expect(onError).toHaveBeenCalledWith(error);
  // Narrows the type for `render`. Without an outcome, the search for the button below would fail
  // the test.
  if (outcome) render(outcome);
  fireEvent.press(screen.getByText('Recarregar'));
  expect(refetch).toHaveBeenCalledTimes(1);
});
