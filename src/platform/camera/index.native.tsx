import { type BarcodeType, Camera as ExpoCamera, CameraView as ExpoCameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { Camera, CameraViewProps, CodeType } from './types';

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
    const { granted } = await ExpoCamera.requestCameraPermissionsAsync();
    return granted ? 'granted' : 'denied';
  },
};

const codeTypes: Partial<Record<string, CodeType>> = { qr: 'qr', ean13: 'ean-13' };
const readTypes: BarcodeType[] = ['qr', 'ean13'];

export function CameraView({ ref, active, flash = false, onCode, onError }: CameraViewProps) {
  const view = useRef<ExpoCameraView>(null);

  useImperativeHandle(ref, () => ({
    async takePicture() {
      const picture = await view.current?.takePictureAsync({ quality: 1 });
      if (!picture) throw new Error('The camera is not ready');
      return picture.uri;
    },
  }));

  return (
    <ExpoCameraView
      ref={view}
      style={StyleSheet.absoluteFill}
      facing="back"
      active={active}
      enableTorch={flash}
      flash={flash ? 'on' : 'off'}
      responsiveOrientationWhenOrientationLocked={false}
      barcodeScannerSettings={onCode && { barcodeTypes: readTypes }}
      onBarcodeScanned={
        onCode &&
        (({ data, type }) => {
          const known = codeTypes[type];
          if (known) onCode({ value: data, type: known });
        })
      }
      onMountError={({ message }) => onError?.(new Error(message))}
    />
  );
}
