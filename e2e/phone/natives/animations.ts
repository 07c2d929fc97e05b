/*
 * Stands in for the native side of animations by keeping a timer on the phone's clock for each one
 * that ends by itself. `running` links an animation's id to its timer and callback until it
 * finishes or is stopped.
 */
import type { Phone } from '../Phone';
import { type Natives, quiet } from '.';

interface Animation {
  /** The values during the animation, 60 for each second. */
  frames?: number[];
  iterations?: number;
  toValue?: number;
}

/** Native animations. They only tell the app when they have ended. */
export function animationModules({ clock }: Phone): Natives {
  type End = (result: { finished: boolean; value?: number }) => void;
  const running = new Map<number, { timer?: number; end?: End }>();
  const module = {
    ...quiet(
      'addAnimatedEventToView addListener connectAnimatedNodeToView connectAnimatedNodes createAnimatedNode disconnectAnimatedNodeFromView disconnectAnimatedNodes dropAnimatedNode finishOperationBatch queueAndExecuteBatchedOperations removeAnimatedEventFromView removeListeners restoreDefaultValues setAnimatedNodeValue startListeningToAnimatedNodeValue startOperationBatch stopListeningToAnimatedNodeValue',
    ),
    getValue: (_node: number, tell: (value: number) => void) => tell(0),
    startAnimatingNode(id: number, _node: number, animation: Animation, end?: End) {
      const { frames, iterations = 1, toValue } = animation;
      // An endless animation gets no timer, so its callback is called only by `stopAnimation`.
      if (iterations === -1) return void running.set(id, { end });
      // 30 frames last 30 * 1000 / 60 = 500 ms, and two iterations 1000 ms. Without frames, one
      // iteration takes 400 ms.
      const duration = frames ? (frames.length * 1000) / 60 : 400;
      const finish = () => {
        running.delete(id);
        end?.({ finished: true, value: toValue });
      };
      running.set(id, { end, timer: clock.start(finish, duration * iterations) });
    },
    stopAnimation(id: number) {
      const { timer, end } = running.get(id) ?? {};
      // Once the entry is gone, stopping again does nothing.
      running.delete(id);
      if (timer !== undefined) clock.stop(timer);
      end?.({ finished: false });
    },
  };
  return { turbo: { NativeAnimatedModule: module, NativeAnimatedTurboModule: module } };
}
