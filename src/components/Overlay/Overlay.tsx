import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Modal } from 'react-native-paper';
import { FocusTrap } from '@/components/FocusTrap';
import { Layer } from '@/components/LayerHost';

export interface OverlayProps {
  open: boolean;
  children: ReactNode;
}

/** Shows its children above the whole app until the caller closes it. */
export const Overlay = ({ open, children }: OverlayProps) => (
  <Layer open={open}>
    {open && (
      <View testID="componentUIOverlay" style={{ flex: 1 }}>
        <Modal
          visible
          dismissable={false}
          overlayAccessibilityLabel=""
          contentContainerStyle={{ elevation: 0 }}
        >
          <FocusTrap>{children}</FocusTrap>
        </Modal>
      </View>
    )}
  </Layer>
);
