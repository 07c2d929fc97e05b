import { businessGql } from '@/services/graphql/schemas';
import { PERSON_FRAGMENT } from './documents';
import { PROFILES_QUERY } from './profilesQuery';

const BENEFICIARY_FRAGMENT = businessGql(
  `
  fragment beneficiaryFragment on Beneficiary_Beneficiary {
    id
    status
    identityPatched
    person {
      ...personFragment
    }
    activeCard {
      number
    }
    profile {
      id
      companyProfile
      admin
      isHolder
    }
    legacy {
      dependent
    }
  }
`,
  [PERSON_FRAGMENT],
);

/**
 * The profiles that the whole app uses. They have no temporary cards: the last ones stay at the gateway
 * after a company has stopped using them.
 */
export const QUERY_BENEFICIARY_PROFILES_BY_IDENTITY = businessGql(PROFILES_QUERY, [
  BENEFICIARY_FRAGMENT,
]);
