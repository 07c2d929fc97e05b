/*
 * Holds the queries of the programmes and derives the types of their answers from them. A field
 * added to or removed from a query therefore changes the types that the rest of the module uses.
 */
import { businessGql, pbmGql, type ResultOf } from '@/services/graphql/schemas';

/** Asks whether the home should invite this person to the programme, and with which text. */
export const QUERY_ModalStatus = pbmGql(`
  query modalStatus($IdBeneficiario: ID!) {
    modalStatus(IdBeneficiario: $IdBeneficiario) {
      perfil
      exibirModal
    }
  }
`);

/**
 * Takes no variables, so callers pass an empty object. The `eans` of a product are what a
 * registration's `ean` is matched with.
 */
export const WsAcesso_getAllPrograms = businessGql(`
  query WsAcesso_getAllPrograms {
    WsAcesso_getAllPrograms(origin: MOBILE_APP) {
      id
      name
      url
      allowedOrigins
      elegibleProducts {
        id
        requiresMedicalPrescription
        saleBaseDiscountPercentage
        witholdsMedicalPrescription
        product {
          name
          package
          eans
        }
      }
    }
  }
`);

/** Loads a person's registrations in all programmes. */
export const WsAcesso_consultPatientAllPrograms = businessGql(`
  query WsAcesso_consultPatientAllPrograms($cpf: String!) {
    WsAcesso_consultPatientAllPrograms(args: { cpf: $cpf }) {
      cpf
      nome
      products {
        product_id
        program_id
        program_name
        product_name
        description
        description_rule
        registration_date
        ean
      }
    }
  }
`);

export type Programs = ResultOf<typeof WsAcesso_getAllPrograms>;
export type Patient = ResultOf<typeof WsAcesso_consultPatientAllPrograms>;

/**
 * Gives the type of a list's entries without null, for a list that may itself be null.
 * `Item<(string | null)[] | null>` is `string`, and something that is not a list gives `never`.
 */
type Item<List> = NonNullable<NonNullable<List> extends readonly (infer Entry)[] ? Entry : never>;

export type IndustryProgram = Item<Programs['WsAcesso_getAllPrograms']>;
export type EligibleProduct = Item<IndustryProgram['elegibleProducts']>;
/**
 * The registrations' parent can be null as well, so null is removed before `products` is looked
 * up.
 */
export type PatientProduct = Item<
  NonNullable<Patient['WsAcesso_consultPatientAllPrograms']>['products']
>;
