import { useFocusEffect } from '@/services/navigation';
import { keepSecret } from './recording';

/** Leaves out of the session recording what is seen while the screen around the caller is in front. */
export const usePausedRecording = () => useFocusEffect(keepSecret);
