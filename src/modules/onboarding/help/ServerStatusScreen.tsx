/*
 * Shows the shared server status page with its own back hint.
 */
import { ServersStatusPage } from '@/flows/server-status';

export const ServerStatusScreen = () => (
  <ServersStatusPage backHint="Irá voltar a página Preciso de Ajuda" />
);
