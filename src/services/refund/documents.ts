/*
 * Declares the GraphQL operations for refunds: a mutation from whose result boundToken.ts derives
 * its binding type, and a query for two flags about payment accounts.
 */
import { businessGql } from '@/services/graphql/schemas';

export const MUTATION_BIND_TOKEN = businessGql(`
  mutation Refund_bindCurrentTokenToCard($cardNumber: String!) {
    Refund_bindCurrentTokenToCard(card: $cardNumber, source: WEB_APP) {
      accessToken
      type
      expiresIn
    }
  }
`);

export const QUERY_REFUND_SCREEN_PARAMETER = businessGql(`
  query Refund_Screen_Parameter {
    Refund_screenParameters {
      requirePaymentAccount
      allowThirdPartyPaymentAccount
    }
  }
`);
