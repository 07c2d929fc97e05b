/*
 * Shows a viewfinder in the browser while active. An effect opens it inside the rendered view,
 * keeps it in a ref for `takePicture`, and polls it for codes if a listener was given.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CameraViewProps } from './types';
import { openViewfinder, type Viewfinder } from './viewfinder';

export type { CameraHandle, ScannedCode } from './types';

const READING_INTERVAL = 400;

export function CameraView({ ref, active, onCode, onError }: CameraViewProps) {
  const view = useRef<View>(null);
  const viewfinder = useRef<Viewfinder>(null);
  const listeners = useRef({ onCode, onError });
  // Renewed at each render, so the effect calls the latest listeners without depending on them;
  // otherwise a new inline function would reopen the camera.
  listeners.current = { onCode, onError };
  const reads = onCode !== undefined;

  useImperativeHandle(ref, () => ({
    async takePicture() {
      if (!viewfinder.current) throw new Error('The camera is not ready');
      return viewfinder.current.takePicture();
    },
  }));

  useEffect(() => {
    const container: unknown = view.current;
    if (!active || typeof HTMLElement === 'undefined' || !(container instanceof HTMLElement))
      return;
    let reading: ReturnType<typeof setInterval> | undefined;
    let shown = true;

    openViewfinder(container).then(
      (opened) => {
        // Opening takes time. If the clean-up ran meanwhile, it found no viewfinder to close, so
        // this one is closed here.
        if (!shown) return opened.close();
        viewfinder.current = opened;
        if (!reads) return;
        reading = setInterval(async () => {
          const code = await opened.readCode();
          // A reading can finish after the clean-up, and its code must not be reported then.
          if (code && shown) listeners.current.onCode?.(code);
        }, READING_INTERVAL);
      },
      (error) => shown && listeners.current.onError?.(error),
    );
    return () => {
      shown = false;
      clearInterval(reading);
      viewfinder.current?.close();
      viewfinder.current = null;
    };
  }, [active, reads]);

  return <View ref={view} style={StyleSheet.absoluteFill} />;
}
