import { memo, type ReactNode } from 'react';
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
  return (
    <Layer open={show}>
      <Modal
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
