/*
 * Ties each gateway's schema to its own function, so that a document is checked against the
 * gateway it is written for. The schemas are imported as types only and add nothing to the running
 * app.
 */
import { initGraphQLTada } from 'gql.tada';
import type { introspection as business } from './business';
import type { introspection as identity } from './identity';
import type { introspection as liveness } from './liveness';
import type { introspection as pbm } from './pbm';
import type { introspection as users } from './users';

// One function a gateway: it turns a document's text into a typed document.

export const businessGql = initGraphQLTada<{
  introspection: business;
  /**
   * Lets callers read a fragment's fields directly from the result.
   */
  disableMasking: true;
  scalars: {
    DateTime: string;
    /**
     * Can arrive as either, so callers must convert it before calculating.
     */
    Establishment_Distance: number | string;
    Statement_CardNumber: string;
  };
}>();
export const identityGql = initGraphQLTada<{ introspection: identity; disableMasking: true }>();
export const usersGql = initGraphQLTada<{ introspection: users; disableMasking: true }>();
export const livenessGql = initGraphQLTada<{ introspection: liveness; disableMasking: true }>();
export const pbmGql = initGraphQLTada<{ introspection: pbm; disableMasking: true }>();

export type { ResultOf, VariablesOf } from 'gql.tada';
