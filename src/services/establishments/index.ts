export { MUTATION_BOOKMARK_ESTABLISHMENT } from './documents';
export { useFindEstablishments } from './useFindEstablishments';
