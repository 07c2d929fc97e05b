import { AUTHORIZED_NETWORK_SCREEN } from '@/routes/authorized-network';
import { logScreenView } from '@/services/analytics';

/** Counts a showing of the new interface's search, by the route that it stands for. */
export const logNetworkView = (screenClass: string = AUTHORIZED_NETWORK_SCREEN.SEARCH_VORNA) =>
  logScreenView('busca_rede_credenciada', screenClass);
