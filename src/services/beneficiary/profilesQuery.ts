/** Use it together with a fragment `beneficiaryFragment`, which says what to load of each person. */
export const PROFILES_QUERY = `
  query Beneficiary_profilesByIdentity {
    Beneficiary_profilesByIdentity {
      id
      companyProfile
      admin
      beneficiary {
        ...beneficiaryFragment
        dependents {
          ...beneficiaryFragment
        }
        holder {
          ...beneficiaryFragment
          dependents {
            ...beneficiaryFragment
          }
        }
      }
      isHolder
      company {
        group {
          id
          name
        }
        name
        businessName
        id
        parameters {
          name
          value
          description
          type
        }
      }
      companyFirebaseParameters {
        __typename
        urlBanner
        isCopaymentBenefitEnabled
        statmentColumnTexts {
          first
          second
          third
        }
      }
    }
  }
`;
