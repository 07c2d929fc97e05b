import { Modal, type ModalProps } from 'react-native';
import { useScreenInFront } from './useScreenInFront';

/** React Native's `Modal`, which is above the whole app. Shown only while its screen is in front. */
export const ScreenModal = ({ visible, ...props }: ModalProps) => {
  const isInFront = useScreenInFront();
  return <Modal {...props} visible={visible && isInFront} />;
};
