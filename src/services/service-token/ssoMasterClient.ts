import { settings } from '@/settings';
import { serviceClient } from './serviceClient';

/** The administration of the accounts. */
export const ssoMasterClient = serviceClient(settings.API_SSO_MASTER);
