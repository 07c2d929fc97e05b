import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Modal, Portal } from 'react-native-paper';

export interface OverlayProps {
  open: boolean;
  children: ReactNode;
}

/** Shows its children above the whole app until the caller closes it. */
export const Overlay = ({ open, children }: OverlayProps) => (
  <Portal>
    {open && (
      <View testID="componentUIOverlay" style={{ flex: 1 }}>
        <Modal visible dismissable={false} contentContainerStyle={{ elevation: 0 }}>
          {children}
        </Modal>
      </View>
    )}
  </Portal>
);
