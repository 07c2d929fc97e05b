import { useFocusEffect } from '@/services/navigation';
import { keepSecret } from './recording';

/** Pauses the session recording while the screen that uses it is visible. */
export const usePausedRecording = () => useFocusEffect(keepSecret);
