import { handleCall } from '@/flows/contact';
import { useJsonRC } from '@/services/firebase';

type Sac = { phone?: { capital?: string } };

/** Dials the service desk's number, as it was when the screen was first shown. */
export function useServiceDesk() {
  const { phone } = useJsonRC<Sac>('sac', { phone: { capital: '' } });
  return () => handleCall(phone?.capital ?? '');
}
