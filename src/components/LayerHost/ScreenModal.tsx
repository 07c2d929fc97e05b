import { Modal, type ModalProps } from 'react-native';
import { AboveTabBar } from '@/components/Screen';
import { SnackBarPlace } from '@/components/SnackBar';
import { useScreenInFront } from './useScreenInFront';

/**
 * React Native's `Modal`, a window above the whole app. Shown only while its screen is in front. Meanwhile
 * it also shows the app's messages, which it would cover.
 */
export const ScreenModal = ({ visible = true, children, ...modal }: ModalProps) => {
  const isInFront = useScreenInFront();
  const isShown = visible && isInFront;
  return (
    <Modal {...modal} visible={isShown}>
      <AboveTabBar value={false}>
        {children}
        {isShown && <SnackBarPlace />}
      </AboveTabBar>
    </Modal>
  );
};
