/*
 * Shows the phone's back camera while active, and passes on what it reads under this app's own
 * type names. Without `onCode` the view gets neither scanner settings nor a scan handler.
 */
import { type BarcodeType, CameraView as ExpoCameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { CameraViewProps } from './types';

export type { CameraHandle, CodeType, ScannedCode } from './types';

const readTypes: BarcodeType[] = ['qr', 'ean13'];

export function CameraView({ ref, active, flash = false, onCode, onError }: CameraViewProps) {
  const view = useRef<ExpoCameraView>(null);

  useImperativeHandle(ref, () => ({
    async takePicture() {
      const picture = await view.current?.takePictureAsync({ quality: 1 });
      // The ref is empty while the view is not mounted, as when `active` is false; the promise
      // then fails instead of giving no address.
      if (!picture) throw new Error('The camera is not ready');
      return picture.uri;
    },
  }));

  // On Android only removing the view stops the camera.
  if (!active) return null;
  return (
    <ExpoCameraView
      ref={view}
      style={StyleSheet.absoluteFill}
      facing="back"
      enableTorch={flash}
      flash={flash ? 'on' : 'off'}
      responsiveOrientationWhenOrientationLocked={false}
      barcodeScannerSettings={onCode && { barcodeTypes: readTypes }}
      onBarcodeScanned={
        onCode &&
        (({ data, type }) => {
          // iOS leaves out a zero at the start of the number.
          if (type === 'ean13') onCode({ value: data.padStart(13, '0'), type: 'ean-13' });
          // The library's name for QR codes is the same as ours, so it passes unchanged, unlike
          // 'ean13'.
          if (type === 'qr') onCode({ value: data, type });
        })
      }
      onMountError={({ message }) => onError?.(new Error(message))}
    />
  );
}
