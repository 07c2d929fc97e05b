import { StyleSheet, View } from 'react-native';
import { simulatedDevice } from '../simulated-device';
import type { Camera, CameraViewProps } from './types';

export type {
  Camera,
  CameraHandle,
  CameraPermission,
  CameraViewProps,
  CodeType,
  ScannedCode,
} from './types';

export const camera: Camera = {
  async requestPermission() {
    const { permissions } = await simulatedDevice.getState();
    return permissions === 'grant' ? 'granted' : 'denied';
  },
};

export function CameraView(_props: CameraViewProps) {
  return <View style={StyleSheet.absoluteFill} />;
}
