export { LoadingError, NoAccessError, NotFoundError } from './ErrorTemplates';
export {
  type ProcessQueryOptions,
  processQuery,
  type QueryOutcome,
  type QueryResult,
} from './processQuery';
