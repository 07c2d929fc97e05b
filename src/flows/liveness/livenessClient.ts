/*
 * Gives the creation of a session and the query for its result one shared client.
 */
import { networkErrorLink, plainClient } from '@/services/graphql';
import { settings } from '@/settings';

export const livenessClient = plainClient(settings.API_LIVENESS, networkErrorLink);
