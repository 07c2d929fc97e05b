import { lazy, type PropsWithChildren, Suspense, useState } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { FocusTrap } from '@/components/FocusTrap';
import { useSignal } from '@/services/signal';
import { theme } from '@/theme';
import { LivenessEvents, type LivenessOpening, livenessEvent } from './livenessEvent';

/** Shows the facial check that any flow below it asks for, over everything else. */
export const LivenessProvider = ({ children }: PropsWithChildren) => {
  const [count, setCount] = useState(0);
  const [opening, setOpening] = useState<LivenessOpening>();

  useSignal(livenessEvent[LivenessEvents.OpenedEvent], (next) => {
    setCount((last) => last + 1);
    setOpening(next);
  });

  return (
    <>
      {children}
      {/* Gone at once: while it slides away it would still take the focus from what is pressed. */}
      {opening && (
        <Modal
          visible
          animationType="slide"
          statusBarTranslucent
          navigationBarTranslucent
          // The check has its own ways out.
          onRequestClose={() => undefined}
        >
          <FocusTrap label="Validação facial" isLeaving={!opening} style={styles.screen}>
            <Suspense>
              {/* A new opening starts from the beginning. */}
              <LivenessCheck key={count} opening={opening} onHide={() => setOpening(undefined)} />
            </Suspense>
          </FocusTrap>
        </Modal>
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
