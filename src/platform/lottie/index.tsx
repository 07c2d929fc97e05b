/*
 * Plays a Lottie animation inside a plain view in the browser. An effect loads the player and
 * starts it in the view's element, and does so anew when the source, loop or duration changes.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { speedFor } from './speedFor';
import type { LottieViewProps } from './types';

export type { LottieData } from './types';

export function LottieView({ source, style, loop = true, duration }: LottieViewProps) {
  const view = useRef<View>(null);

  useEffect(() => {
    let player: AnimationItem | undefined;
    let shown = true;
    async function play() {
      const container: unknown = view.current;
      // Without a DOM there is nothing to draw in, and the view stays empty.
      if (typeof HTMLElement === 'undefined' || !(container instanceof HTMLElement)) return;
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      // The cleanup may have run while the library was loading. A player started now would never
      // be destroyed.
      if (!shown) return;
      // A copy, because the player changes the data.
      player = lottie.loadAnimation({ container, loop, animationData: structuredClone(source) });
      // 60 frames at 30 per second last 2 seconds, so a `duration` of 1000 gives speed 2.
      player.setSpeed(speedFor(source, duration));
    }
    void play();
    return () => {
      shown = false;
      player?.destroy();
    };
  }, [source, loop, duration]);

  return <View ref={view} style={style} />;
}
