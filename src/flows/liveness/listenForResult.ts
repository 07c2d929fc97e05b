import { io } from 'socket.io-client';
import { settings } from '@/settings';
import { LivenessEvents } from './livenessEvent';

type Result = { approved?: string | null };

/** Waits for the result of a session, which the liveness service sends by itself. */
export function listenForResult(sessionId: string, onResult: (approved?: string | null) => void) {
  const socket = io(settings.LIVENESS_WEBSOCKET_URL, { query: { sessionId } });
  socket.on(LivenessEvents.SocketResult, (result?: Result) => onResult(result?.approved));
  return () => {
    socket.disconnect();
  };
}
