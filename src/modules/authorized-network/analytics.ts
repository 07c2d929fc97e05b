import { logScreenView } from '@/services/analytics';

/** Logs that a screen of the new interface's search was shown. `screenClass` is the screen's route. */
export const logNetworkView = (screenClass: string = 'authorized-network/search-vorna') =>
  logScreenView('busca_rede_credenciada', screenClass);
