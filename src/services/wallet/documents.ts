import { businessGql } from '@/services/graphql/schemas';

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

/** Takes and gives "ACTIVE" or "BLOCKED"; the cards' own records say "active" or "blocked". */
export const MUTATION_CHANGE_CARD_STATUS = businessGql(`
  mutation VornaWallet_updateCardStatus($input: VornaWallet_CardInput!) {
    VornaWallet_updateCardStatus(input: $input) {
      status
    }
  }
`);

export const MUTATION_CHANGE_PIN_CARD = businessGql(`
  mutation resetPin($pin: String!, $cardId: String!) {
    VornaWallet_resetPin(pin: $pin, cardId: $cardId)
  }
`);

export const MUTATION_CREATE_CARD_TOKEN = businessGql(`
  mutation {
    VornaWallet_createCardToken {
      token
      cardId
      status
    }
  }
`);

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

export const QUERY_VORNABENEFITS_ACCOUNT_HOLDER_DETAILS = businessGql(`
  query ($document: String!) {
    VornaWallet_accountHolderDetails(document: $document) {
      treasuryAccountHolder {
        balanceRenewal
      }
    }
  }
`);

export const QUERY_INCENTIVE_BALANCE_CURRENT_MONTH = businessGql(`
  query {
    VornaWallet_incentiveBalanceByCurrentMonth {
      usedBalance
      balanceLimit
    }
  }
`);

export const QUERY_CARD_STATUS_VORNABENEFITS_BY_BENEFICIARY = businessGql(`
  query retrieveCard {
    VornaWallet_retrieveCard {
      status
      maskedPan
    }
  }
`);
