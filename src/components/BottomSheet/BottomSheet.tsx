import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { memo, type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import { Modal, Portal } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLayer } from '@/components/LayerHost';
import { RenderContent, type RenderContentProps } from './RenderContent';

export interface BottomSheetProps extends Omit<RenderContentProps, 'children'> {
  /** Padding of the layer above the sheet. */
  pdTop?: number;
  /** Padding of the layer below the sheet; without it the sheet reaches the screen's edge. */
  pdBottom?: number;
  children?: ReactNode;
}

/**
 * The sheet that rises from the bottom of the screen, above everything. Its owner holds its
 * visibility: the backdrop, the back key, Escape and the close cross only ask to close it.
 */
export const BottomSheet = memo(function BottomSheet({
  pdTop,
  pdBottom,
  ...sheet
}: BottomSheetProps) {
  const { top } = useSafeAreaInsets();
  // The layer is drawn at the root of the app, outside of the screen that opens it.
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  useLayer(sheet.show ?? false);

  return (
    <Portal>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <Modal
            visible={sheet.show ?? false}
            onDismiss={sheet.onClose}
            overlayAccessibilityLabel="Tocar fora para sair"
            style={[styles.wrapper, { marginTop: top }]}
            contentContainerStyle={[
              styles.container,
              { paddingTop: pdTop, paddingBottom: pdBottom },
            ]}
          >
            <RenderContent {...sheet} atEdge={pdBottom === undefined} />
          </Modal>
        </NavigationRouteContext>
      </NavigationContext>
    </Portal>
  );
});

const styles = StyleSheet.create({
  wrapper: { flexDirection: 'column', justifyContent: 'flex-end', marginBottom: 0, zIndex: 999 },
  container: {
    width: '100%',
    maxHeight: '100%',
    alignItems: 'stretch',
    justifyContent: 'flex-end',
    margin: 0,
  },
});
