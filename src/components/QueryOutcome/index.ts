export { LoadingError, NoAccessError, NotFoundError } from './ErrorTemplates';
export { processQuery } from './processQuery';
