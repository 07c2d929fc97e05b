import type { Ref } from 'react';

export type CodeType = 'qr' | 'ean-13';
export type ScannedCode = { value: string; type: CodeType };

export type CameraHandle = {
  /** Takes a photo and gives its local address. */
  takePicture(): Promise<string>;
};

export type CameraViewProps = {
  ref?: Ref<CameraHandle>;
  active: boolean;
  /** Keeps the light on, and uses the flash for the photo. */
  flash?: boolean;
  /** Called for each code that the camera sees. Without it the camera doesn't look for codes. */
  onCode?: (code: ScannedCode) => void;
  onError?: (error: Error) => void;
};
