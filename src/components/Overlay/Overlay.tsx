import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Modal } from 'react-native-paper';
import { FocusTrap } from '@/components/FocusTrap';
import { Layer } from '@/components/LayerHost';

interface OverlayProps {
  open: boolean;
  /** Called for Android's back key. Without it the key does nothing. */
  onPressBack?: () => void;
  /** Its name for screen readers; by default its title. */
  label?: string;
  children: ReactNode;
}

/** Shows its children above the whole app until the caller closes it. */
export const Overlay = ({ open, onPressBack, label, children }: OverlayProps) => (
  <Layer open={open}>
    {open && (
      <View testID="componentUIOverlay" style={{ flex: 1 }}>
        <Modal
          visible
          dismissable={false}
          dismissableBackButton={Boolean(onPressBack)}
          onDismiss={onPressBack}
          overlayAccessibilityLabel=""
          contentContainerStyle={{ elevation: 0 }}
        >
          <FocusTrap label={label}>{children}</FocusTrap>
        </Modal>
      </View>
    )}
  </Layer>
);
