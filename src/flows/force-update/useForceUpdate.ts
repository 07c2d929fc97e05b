/*
 * Reads the minimum version after mounting and, if this version is below it, sends
 * forceUpdateEvent one second later, which makes ForceUpdate swap the screen.
 */
import { useEffect } from 'react';
import { FirebaseApp } from '@/services/firebase';
import { version } from '@/settings';
import { forceUpdateEvent } from './forceUpdateEvent';
import { isVersionBelowMin } from './isVersionBelowMin';

const DELAY = 1000;

/** Checks once whether this version of the app may still be used. */
export function useForceUpdate() {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Covers an unmount before the answer, when there is no timer to clear yet.
    let isGone = false;

    FirebaseApp.getRemoteConfigInvalidateCache('min_app_version', true).then((minimum) => {
      if (isGone || !isVersionBelowMin(version, minimum)) return;
      timer = setTimeout(forceUpdateEvent.tell, DELAY);
    });

    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, []);
}
