import { logScreenView } from '@/services/analytics';

/** Counts a showing of the new interface's search, by the route that it stands for. */
export const logNetworkView = (screenClass: string = 'authorized-network/search-vorna') =>
  logScreenView('busca_rede_credenciada', screenClass);
