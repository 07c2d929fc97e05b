import { memo, type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Modal } from 'react-native-paper';
import { Layer } from '@/components/LayerHost';
import { useReducedMotion } from '@/components/motion';
import { useInsets } from '@/components/Screen';
import { RenderContent, type RenderContentProps } from './RenderContent';

interface BottomSheetProps extends Omit<RenderContentProps, 'children'> {
  /** Padding of the layer above the sheet. */
  pdTop?: number;
  /** Padding of the layer below the sheet; without it the sheet reaches the screen's edge. */
  pdBottom?: number;
  children?: ReactNode;
}

/**
 * A sheet that rises from the bottom of the screen and covers everything. It never closes by itself:
 * the backdrop, the back key, Escape and the cross call `onClose`, and the caller hides the sheet.
 */
export const BottomSheet = memo(function BottomSheet({
  pdTop,
  pdBottom,
  show = false,
  ...sheet
}: BottomSheetProps) {
  const { top } = useInsets();
  const isReduced = useReducedMotion();
  const opening = useOpening(show);
  return (
    <Layer open={show}>
      <Modal
        key={opening}
        visible={show}
        onDismiss={sheet.onClose}
        overlayAccessibilityLabel="Tocar fora para sair"
        style={[styles.wrapper, { marginTop: top }]}
        contentContainerStyle={[
          styles.container,
          { paddingTop: pdTop, paddingBottom: pdBottom },
          // Fades only if motion is reduced: while it fades, the text below shows through.
          !isReduced && styles.solid,
        ]}
      >
        <RenderContent {...sheet} show={show} atEdge={pdBottom === undefined} />
      </Modal>
    </Layer>
  );
});

/** For this many milliseconds after it was closed, a sheet may still be fading out. */
const FADE_TIME = 1000;

/**
 * A number that changes when the sheet opens again while it may still be fading out. As a key it makes
 * React create a new modal, because the library's modal would finish fading out and lose its content.
 */
function useOpening(show: boolean) {
  const [last, setLast] = useState({ show, opening: 0, closedAt: -FADE_TIME });
  if (last.show !== show) {
    const isFading = show && performance.now() - last.closedAt < FADE_TIME;
    setLast({
      show,
      opening: last.opening + Number(isFading),
      closedAt: show ? last.closedAt : performance.now(),
    });
  }
  return last.opening;
}

const styles = StyleSheet.create({
  solid: { opacity: 1 },
  wrapper: { flexDirection: 'column', justifyContent: 'flex-end', marginBottom: 0, zIndex: 999 },
  container: {
    width: '100%',
    maxHeight: '100%',
    alignItems: 'stretch',
    justifyContent: 'flex-end',
    margin: 0,
  },
});
