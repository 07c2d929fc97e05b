import { settings } from '@/settings';
import { serviceClient } from './serviceClient';

/** The client for the service that manages the accounts. */
export const ssoMasterClient = serviceClient(settings.API_SSO_MASTER);
