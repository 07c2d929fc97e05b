import { gateway } from '../../graphql';
import type { Route } from '../../router';
import { authorize } from '../accounts';
import { accountFields } from './account';
import { beneficiaryFields } from './beneficiaries';
import { helpFields } from './help';
import { walletFields } from './wallet';

/** Asked before anybody is signed in, whatever token comes along. */
const open = [
  'version',
  'SSO_OAUTH_createToken',
  'SSO_OAUTH_refreshToken',
  'createToken',
  'createProfiledUser',
];
/** Also answered to the app itself, which shows a service token. */
const forTheApp = ['Beneficiary_profilesByIdentity', 'Beneficiary_updateProfileAdmin'];

export const businessRoutes: Route[] = [
  gateway({
    path: '/business/graphql',
    schema: 'business',
    fields: { ...accountFields, ...beneficiaryFields, ...walletFields, ...helpFields },
    authenticate(request, fields) {
      if (fields.every((field) => open.includes(field))) return {};
      if (fields.every((field) => forTheApp.includes(field))) {
        return authorize(request, 'session', 'service');
      }
      return authorize(request, 'session');
    },
  }),
];
