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
  /** Lit during the preview, and the photo is taken with the flash. */
  flash?: boolean;
  /** Codes are read only when this is given. */
  onCode?: (code: ScannedCode) => void;
  onError?: (error: Error) => void;
};
