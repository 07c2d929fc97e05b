import { analytics } from '@/platform/analytics';
import { AUTHORIZED_NETWORK_SCREEN } from '@/routes/authorized-network';

/** Counts a showing of the new interface's search, by the route that it stands for. */
export const logNetworkView = (screenClass: string = AUTHORIZED_NETWORK_SCREEN.SEARCH_VORNA) =>
  analytics.logScreenView('busca_rede_credenciada', screenClass);
