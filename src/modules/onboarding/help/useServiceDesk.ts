import { handleCall } from '@/flows/contact';
import { useJsonRC } from '@/services/firebase';

type Sac = { phone?: { capital?: string } };

/** Gives a function that calls the service desk. The number is read when the screen opens. */
export function useServiceDesk() {
  const { phone } = useJsonRC<Sac>('sac', { phone: { capital: '' } });
  return () => handleCall(phone?.capital ?? '');
}
