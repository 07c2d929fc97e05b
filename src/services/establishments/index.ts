export { MUTATION_BOOKMARK_ESTABLISHMENT, QUERY_ESTABLISHMENTS } from './documents';
export {
  type EstablishmentFilter,
  type Found,
  useFindEstablishments,
} from './useFindEstablishments';
