/*
 * Holds the GraphQL requests of the wallet, which the hooks and functions of this folder send. The
 * type of an answer follows from the fields listed here, so a field has to be added to its request
 * before code can read it. Answers arrive under the name of the requested field, such as
 * `VornaWallet_cardDetails`, and not under the name of the operation.
 */
import { businessGql } from '@/services/graphql/schemas';

/**
 * The `id` is more than a detail: when an answer is incomplete, useVornaBenefitsBalance uses it to
 * find the type that an account had before, and leaves out accounts without it.
 */
export const QUERY_BALANCE_VORNABENEFITS_BY_BENEFICIARY = businessGql(`
  query {
    VornaWallet_balanceAccountGroups {
      id
      balanceAccountList {
        id
        treasuryAccountHolderId
        treasuryAccountId
        productId
        accountHolderId
        benefitType
        cardId
        status
        createdDate
        balance
        balanceLimit
        balanceRenewal
        label
      }
    }
  }
`);

/**
 * Only the two ends of the period are required. A variable that is left out is also left out of
 * the input, so a caller can ask without a page, a type or a balance. One kind of row has the
 * fields of both transactions and incentives.
 */
export const QUERY_EXTRACT_VORNABENEFITS_BY_BENEFICIARY = businessGql(`
  query (
    $startPeriod: String!
    $endPeriod: String!
    $limit: Float
    $page: Float
    $benefitType: VornaWallet_BalanceAccountTypeEnum
    $balanceId: String
  ) {
    VornaWallet_accountStatements(
      input: {
        startPeriod: $startPeriod
        endPeriod: $endPeriod
        limit: $limit
        page: $page
        benefitType: $benefitType
        balanceId: $balanceId
      }
    ) {
      merchantName
      merchantCategory
      description
      reason
      balanceLabel
      balanceAccountId
      benefitType
      transactionDate
      transactionValue
      transactionStatus
      incentiveDate
      incentiveExpirationDate
      incentiveValue
      incentiveStatus
      incentiveFriendlyId
      historic {
        createdAt
        status
        observation
      }
    }
  }
`);

/** Uses "ACTIVE" and "BLOCKED", while the records of cards have "active" and "blocked". */
export const MUTATION_CHANGE_CARD_STATUS = businessGql(`
  mutation VornaWallet_updateCardStatus($input: VornaWallet_CardInput!) {
    VornaWallet_updateCardStatus(input: $input) {
      status
    }
  }
`);

/**
 * The answer is a bare value without fields of its own, and resetCardPin takes `false` as a
 * refusal. `String!` rules out null but lets an empty id pass, so resetCardPin checks the id
 * before it sends this.
 */
export const MUTATION_CHANGE_PIN_CARD = businessGql(`
  mutation resetPin($pin: String!, $cardId: String!) {
    VornaWallet_resetPin(pin: $pin, cardId: $cardId)
  }
`);

/**
 * Takes no variables: the answer itself says which card the token belongs to.
 */
export const MUTATION_CREATE_CARD_TOKEN = businessGql(`
  mutation {
    VornaWallet_createCardToken {
      token
      cardId
      status
    }
  }
`);

/**
 * The status is in small letters here: useCardsByAccountHolder looks for "blocked" to find the
 * cards that wait for activation.
 */
export const QUERY_VORNABENEFITS_CARDS_BY_ACCOUNT_HOLDER = businessGql(`
  query cardsByAccountHolder {
    VornaWallet_cardsByAccountHolder {
      id
      maskedPan
      status
      issuanceType
      nameOnCard
      expirationDate
      hasPin
    }
  }
`);

/**
 * Has the same fields as the list of cards except `hasPin`, so code that needs to know about the
 * PIN has to read the list.
 */
export const QUERY_VORNABENEFITS_CARD_DETAILS = businessGql(`
  query ($id: String!) {
    VornaWallet_cardDetails(id: $id) {
      id
      maskedPan
      status
      issuanceType
      nameOnCard
      expirationDate
    }
  }
`);

/**
 * Asks for nothing but the renewal day, which lies two levels below the answer.
 */
export const QUERY_VORNABENEFITS_ACCOUNT_HOLDER_DETAILS = businessGql(`
  query ($document: String!) {
    VornaWallet_accountHolderDetails(document: $document) {
      treasuryAccountHolder {
        balanceRenewal
      }
    }
  }
`);

/**
 * No variable names the month, so the phone's date has no influence on the answer.
 */
export const QUERY_INCENTIVE_BALANCE_CURRENT_MONTH = businessGql(`
  query VornaWallet_incentiveBalanceByCurrentMonth {
    VornaWallet_incentiveBalanceByCurrentMonth {
      usedBalance
      balanceLimit
    }
  }
`);

/**
 * Takes no card id, so it can't be used to ask about a chosen card. useWalletCardStatus takes
 * "ACTIVE", in capitals, as usable and any other status as not usable.
 */
export const QUERY_CARD_STATUS_VORNABENEFITS_BY_BENEFICIARY = businessGql(`
  query retrieveCard {
    VornaWallet_retrieveCard {
      status
      maskedPan
    }
  }
`);

/** No screen uses this yet. */
export const MUTATION_PRE_REGISTER = businessGql(`
  mutation VornaWallet_preRegister($input: VornaWallet_PreRegisterRequest!) {
    VornaWallet_preRegister(input: $input) {
      id
      createdAt
    }
  }
`);

/** No screen uses this yet. */
export const QUERY_TASTING_USER_BY_EMAIL = businessGql(`
  query VornaWallet_findPreRegisterByEmail($email: String!) {
    VornaWallet_findPreRegisterByEmail(email: $email) {
      id
      document
      email
      status
    }
  }
`);

/** No screen uses this yet. */
export const MUTATION_UPDATE_GIFT_CARD_REQUEST_USER_DATA = businessGql(`
  mutation VornaWallet_updateGiftCardRequestUserDataByCardId(
    $cardId: String!
    $input: VornaWallet_GiftCardRequestUserData!
  ) {
    VornaWallet_updateGiftCardRequestUserDataByCardId(cardId: $cardId, input: $input) {
      id
      createdAt
    }
  }
`);

/** No screen uses this yet. */
export const QUERY_GIFT_CARD = businessGql(`
  query VornaWallet_giftCardRequests($document: String!) {
    VornaWallet_giftCardRequests(filter: $document) {
      items {
        id
        maskedPan
        cardId
        fullName
        postalCode
        street
        number
        complement
        neighborhood
        city
        state
        reference
        document
        motherName
        birthDate
        email
        phoneNumber
        accountHolder {
          document
          firstName
          lastName
          motherName
          email
          birthDate
          phoneNumber
        }
      }
    }
  }
`);
