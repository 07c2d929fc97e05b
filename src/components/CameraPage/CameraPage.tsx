import { NavigationContext } from '@react-navigation/native';
import X from 'lucide-react-native/icons/x';
import Zap from 'lucide-react-native/icons/zap';
import ZapOff from 'lucide-react-native/icons/zap-off';
import { use, useEffect, useRef, useState } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { Box } from '@/components/Box';
import { FocusTrap } from '@/components/FocusTrap';
import { Layer } from '@/components/LayerHost';
import { usePictureCropper } from '@/components/PictureCropper';
import { type CameraHandle, CameraView, type ScannedCode } from '@/platform/camera';
import { useNavigation } from '@/services/navigation';
import { pauseRecording, resumeRecording } from '@/services/session-recording';
import { useLatest } from '@/services/timing';
import { BottomActions } from './BottomActions';
import { useIsForeground } from './useIsForeground';

type CameraPageProps = {
  show?: boolean;
  /** Receives the picture's address, cropped unless `useCrop` is off. */
  onPicture?: (path: string) => void;
  /** Called when the user leaves the camera, or leaves the cropper without a picture. */
  onClose?: () => void;
  onError?: (error: Error) => void;
  useCrop?: boolean;
  showBottomActions?: boolean;
  /** Called for each code that the camera sees, again and again while the code is in sight. */
  onBarCodeScanned?: (code: ScannedCode) => void;
  /** Called before the cropper opens, to hide the camera. */
  handleCloseCamera?: () => void;
};

const pictureLimits = { maxWidth: 2000, maxHeight: 2000, quality: 1 };

/** A camera that takes a picture, above the whole app, or that reads QR and EAN-13 codes inside its parent. */
export function CameraPage(props: CameraPageProps) {
  const { show, onClose, onError, showBottomActions = true, onBarCodeScanned } = props;
  const camera = useRef<CameraHandle>(null);
  const isActive = useCameraActive(show);
  const [flash, setFlash] = useState(false);
  const { takePicture, cropper } = useTakePicture(camera, props);
  useCloseOnBack(show && showBottomActions, onClose);

  if (!show) return <Box>{cropper}</Box>;
  const view = (
    <CameraView
      ref={camera}
      active={isActive}
      flash={flash}
      onCode={onBarCodeScanned}
      onError={onError}
    />
  );
  const page = (
    <Box height="100%" bgcolor="#00F">
      {showBottomActions ? (
        <FocusTrap onEscape={onClose} style={StyleSheet.absoluteFill}>
          {view}
          <BottomActions
            actions={[
              {
                Icon: flash ? FlashOn : FlashOff,
                onPress: () => setFlash(!flash),
                acessibilityLabel: 'Ativa flash',
              },
              { Icon: Shutter, onPress: takePicture, acessibilityLabel: 'Tirar foto' },
              { Icon: Leave, onPress: () => onClose?.(), acessibilityLabel: 'Sair da camera' },
            ]}
          />
        </FocusTrap>
      ) : (
        view
      )}
      {cropper}
    </Box>
  );
  if (!showBottomActions) return page;
  return (
    <Layer open>
      <View testID="maskedText" style={StyleSheet.absoluteFill}>
        {page}
      </View>
    </Layer>
  );
}

/** While the camera is open, Android's back key closes it and not the screen behind it. */
function useCloseOnBack(isOpen: boolean | undefined, onClose: CameraPageProps['onClose']) {
  const latest = useLatest(onClose);
  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current?.();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen, latest]);
}

/** Whether the camera runs. Decided when first drawn; later it can only stop, before the screen closes. */
function useCameraActive(show: boolean | undefined): boolean {
  const isFocused = use(NavigationContext)?.isFocused() ?? true;
  const isForeground = useIsForeground();
  const [isActive, setIsActive] = useState(isFocused && isForeground);
  const { addListener } = useNavigation();

  useEffect(() => {
    if (show) return addListener('beforeRemove', () => setIsActive(false));
  }, [show, addListener]);

  return isActive;
}

const RESUME_DELAY = 400;

function useTakePicture(camera: React.RefObject<CameraHandle | null>, props: CameraPageProps) {
  const { useCrop = true, onPicture, onClose, handleCloseCamera } = props;
  const { cropPicture, cropper } = usePictureCropper();
  const isTaking = useRef(false);

  async function takePicture() {
    if (isTaking.current) return;
    isTaking.current = true;
    const photo = await camera.current?.takePicture().catch(() => undefined);
    isTaking.current = false;
    if (!photo) return;

    // The picture must not be seen in the session's recording.
    await pauseRecording();
    if (!useCrop) {
      onPicture?.(photo.replace(/^file:\/\//, ''));
      return;
    }
    handleCloseCamera?.();
    try {
      onPicture?.(await cropPicture(photo, pictureLimits));
      await new Promise((resolve) => setTimeout(resolve, RESUME_DELAY));
      await resumeRecording();
    } catch {
      onClose?.();
    }
  }

  return { takePicture, cropper };
}

const FlashOn = () => <Zap size={36} color="#fff" fill="#fff" />;
const FlashOff = () => <ZapOff size={36} color="#fff" />;
const Leave = () => <X size={36} color="#fff" />;
const Shutter = () => (
  <View style={styles.ring}>
    <View style={styles.dot} />
  </View>
);

const styles = StyleSheet.create({
  ring: {
    padding: 10,
    borderWidth: 2,
    borderColor: '#fff',
    borderRadius: 50,
    backgroundColor: '#000',
  },
  dot: { width: 58, height: 58, borderRadius: 29, backgroundColor: '#fff' },
});
