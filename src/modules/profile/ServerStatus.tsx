/*
 * Renders `ServersStatusPage` from the server status flow without passing props.
 */
import { ServersStatusPage } from '@/flows/server-status';

export const ServerStatus = () => <ServersStatusPage />;
