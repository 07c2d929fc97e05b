import { lazy, type PropsWithChildren, Suspense, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FocusTrap } from '@/components/FocusTrap';
import { isSessionOver, ScreenModal, screenChanged } from '@/components/LayerHost';
import { useSignal } from '@/services/signal';
import { theme } from '@/theme';
import { LivenessEvents, type LivenessOpening, livenessEvent } from './livenessEvent';

/** Shows a facial check above everything else when a part of the app asks for it. */
export const LivenessProvider = ({ children }: PropsWithChildren) => {
  const [count, setCount] = useState(0);
  const [opening, setOpening] = useState<LivenessOpening>();

  useSignal(livenessEvent[LivenessEvents.OpenedEvent], (next) => {
    setCount((last) => last + 1);
    setOpening(next);
  });
  // A check ends with its session. Otherwise it would cover the next sign-in.
  useSignal(screenChanged, () => {
    if (!opening || !isSessionOver()) return;
    setOpening(undefined);
    livenessEvent[LivenessEvents.VerifyStatus].tell('CANCELLED');
  });

  return (
    <>
      {children}
      {/* Removed at once: a modal that slides away still keeps the focus from the screen below. */}
      {opening && (
        <ScreenModal
          visible
          animationType="slide"
          statusBarTranslucent
          navigationBarTranslucent
          // The back key does nothing here; the check has its own buttons to leave.
          onRequestClose={() => undefined}
        >
          <FocusTrap label="Validação facial" style={styles.screen}>
            <Suspense>
              {/* The key makes each new check start from the beginning. */}
              <LivenessCheck key={count} opening={opening} onHide={() => setOpening(undefined)} />
            </Suspense>
          </FocusTrap>
        </ScreenModal>
      )}
    </>
  );
};

const LivenessCheck = lazy(async () => ({
  default: (await import('./LivenessCheck')).LivenessCheck,
}));

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.v2.palette.neutral.white },
});
