import { useCallback } from 'react';
import { useFocusEffect } from '@/services/navigation';
import { pauseRecording, resumeRecording } from './recording';

/** Screens in front that must not be recorded: one may come before the last one has gone. */
let secretScreens = 0;

/** Leaves out of the session recording what is seen while the screen around the caller is in front. */
export const usePausedRecording = () =>
  useFocusEffect(
    useCallback(() => {
      secretScreens += 1;
      void pauseRecording();
      return () => {
        secretScreens -= 1;
        if (secretScreens === 0) void resumeRecording();
      };
    }, []),
  );
