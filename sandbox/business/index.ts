/*
 * Joins all domains into one list of routes: a single GraphQL gateway with the fields of all, then
 * each domain's own addresses and control requests. The lists of fields with special access are
 * collected once, when the module loads. For each request the gateway compares the asked fields
 * with them to decide which token is needed.
 */
import { gateway } from '../graphql';
import type { Route } from '../router';
import { authorize } from '../services/accounts';
import { account } from './account';
import { beneficiaries } from './beneficiaries';
import { cards } from './cards';
import type { Domain } from './domain';
import { establishments } from './establishments';
import { help } from './help';
import { incentives } from './incentives';
import { invoices } from './invoices';
import { prescriptions } from './prescriptions';
import { products } from './products';
import { programs } from './programs';
import { refunds } from './refunds';
import { statement } from './statement';
import { surveys } from './surveys';
import { wallet } from './wallet';

/**
 * A domain takes part only if it is listed here. If two define the same field, the later one wins,
 * because `Object.assign` overwrites.
 */
const domains: Domain[] = [
  account,
  beneficiaries,
  wallet,
  cards,
  help,
  prescriptions,
  products,
  refunds,
  statement,
  invoices,
  incentives,
  establishments,
  programs,
  surveys,
];

/**
 * `version` belongs to no domain, so it is added by hand.
 */
const open = ['version', ...domains.flatMap((domain) => domain.open ?? [])];
const forTheApp = domains.flatMap((domain) => domain.forTheApp ?? []);
const forTheAppAlone = domains.flatMap((domain) => domain.forTheAppAlone ?? []);

export const businessRoutes: Route[] = [
  gateway({
    path: '/business/graphql',
    schema: 'business',
    fields: Object.assign(
      { version: () => ({ version: '1.0.0' }) },
      ...domains.map(({ fields }) => fields),
    ),
    authenticate(request, fields) {
      // A list applies only if it has every field of the request. One field outside it, or a mix
      // of two lists, leads on to the next check and in the end to the session.
      if (fields.every((field) => open.includes(field))) return {};
      if (fields.every((field) => forTheApp.includes(field))) {
        return authorize(request, 'session', 'service');
      }
      if (fields.every((field) => forTheAppAlone.includes(field))) {
        return authorize(request, 'service');
      }
      return authorize(request, 'session');
    },
  }),
  ...domains.flatMap(({ routes = [], steering = [] }) => [...routes, ...steering]),
];
