/*
 * Lets users turn and crop one picture, then writes the result through `picturePicker`. The size
 * of the picture and the measured stage give the place where it is shown; the frame lives in those
 * stage coordinates and is converted to pixels only at the end. Until both sizes are known there
 * is a spinner in place of the picture. The outcome goes to `onDone` or `onFail`, and the caller
 * has to remove the cropper then, as it doesn't close itself.
 */
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Image, Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { FocusTrap } from '@/components/FocusTrap';
import { ScreenModal } from '@/components/LayerHost';
import { useInsets } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import {
  type PictureArea,
  type PictureLimits,
  type PictureSize,
  picturePicker,
} from '@/platform/picture-picker';
import { CropFrame } from './CropFrame';
import { placePicture, toPixels } from './frame';

type PictureCropperProps = {
  uri: string;
  limits: PictureLimits;
  onDone: (croppedUri: string) => void;
  /** Called if the user cancels, or if the picture can't be read or written. */
  onFail: (reason: Error) => void;
};

/** A whole screen in which users turn a picture and choose the part to keep. */
export function PictureCropper({ uri, limits, onDone, onFail }: PictureCropperProps) {
  const insets = useInsets();
  const [size, setSize] = useState<PictureSize>();
  // The size of the area for the picture, known only after the first layout.
  const [stage, setStage] = useState<PictureSize>();
  // Clockwise turns of 90 degrees, from 0 to 3.
  const [quarterTurns, setQuarterTurns] = useState(0);
  // Undefined until the user drags, and again after a turn or a new layout. The whole picture
  // counts as chosen then.
  const [frame, setFrame] = useState<PictureArea>();
  // Not reset after a crop, since the cropper is expected to be gone by then. It blocks a second
  // crop and further turns.
  const [busy, setBusy] = useState(false);

  // The picture is read only once.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `onFail` doesn't read it again
  useEffect(() => {
    // A failed read ends the whole task through `onFail`, because without a size nothing can be
    // placed or cropped.
    picturePicker.getSize(uri).then(setSize, onFail);
  }, [uri]);

  // The size as the user sees it. An odd number of quarter turns swaps the sides: 2000 by 1000
  // becomes 1000 by 2000.
  const turned =
    size && (quarterTurns % 2 === 0 ? size : { width: size.height, height: size.width });
  const shown = turned && stage && placePicture(turned, stage);
  const kept = frame ?? shown;

  async function finish() {
    if (!kept || !shown || !turned) return;
    setBusy(true);
    try {
      // The area is in pixels of the turned picture, not of the file as stored. That is why the
      // number of turns goes to `crop` along with it.
      const area = toPixels(kept, shown, turned);
      onDone(await picturePicker.crop(uri, { quarterTurns, area }, limits));
    } catch (error) {
      // `onFail` promises an `Error`, but anything can be thrown, so other values are wrapped.
      onFail(error instanceof Error ? error : new Error(String(error)));
    }
  }

  function turn() {
    setQuarterTurns((quarterTurns + 1) % 4);
    // The old frame belongs to the former place of the picture and could lie outside the new one.
    setFrame(undefined);
  }

  return (
    <ScreenModal
      visible
      animationType="fade"
      statusBarTranslucent
      onRequestClose={() => onFail(new Error('Cancelled'))}
    >
      <StatusBar hidden />
      <FocusTrap style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <View style={styles.bar}>
          <Action label="Cancelar" onPress={() => onFail(new Error('Cancelled'))} />
          <VornaText
            kind="action"
            tone="inverse"
            accessibilityRole="header"
            numberOfLines={1}
            style={styles.title}
          >
            Selecionar imagem
          </VornaText>
          <Action label="Concluir" isMain disabled={busy || !kept} onPress={finish} />
        </View>

        <View style={styles.stage}>
          <View
            style={StyleSheet.absoluteFill}
            onLayout={({ nativeEvent }) => {
              const { width, height } = nativeEvent.layout;
              // A new layout, such as after a rotation of the device, moves and scales the
              // picture, so a frame in the old coordinates would mark another part of it. The
              // choice starts again from the whole picture.
              setStage({ width, height });
              setFrame(undefined);
            }}
          >
            {shown && kept ? (
              <>
                <Image
                  source={{ uri }}
                  accessibilityLabel="Foto tirada"
                  style={turnedStyle(shown, quarterTurns)}
                />
                <CropFrame frame={kept} picture={shown} onChange={setFrame} />
              </>
            ) : (
              <ActivityIndicator
                style={styles.loading}
                color="#fff"
                accessibilityLabel="Carregando"
              />
            )}
          </View>
        </View>

        <View style={[styles.bar, styles.tools]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Girar foto"
            disabled={busy || !shown}
            onPress={turn}
            style={({ pressed }) => [styles.action, pressed && styles.pressed]}
          >
            <RotateCw size={24} color="#fff" />
          </Pressable>
        </View>
        {busy && (
          <View style={[StyleSheet.absoluteFill, styles.busy]}>
            <ActivityIndicator color="#fff" size="large" accessibilityLabel="Carregando" />
          </View>
        )}
      </FocusTrap>
    </ScreenModal>
  );
}

type ActionProps = { label: string; onPress: () => void; isMain?: boolean; disabled?: boolean };

/**
 * A text button of the top bar. It is dimmed both while pressed and while disabled.
 */
function Action({ label, onPress, isMain, disabled }: ActionProps) {
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.action, (pressed || disabled) && styles.pressed]}
    >
      <VornaText kind={isMain ? 'strong' : 'body'} tone="inverse">
        {label}
      </VornaText>
    </Pressable>
  );
}

/** Puts the unturned picture in the middle of its place and turns it there. */
function turnedStyle({ x, y, width, height }: PictureArea, quarterTurns: number) {
  // The box gets the unturned sides, because a transform doesn't change the layout and turns
  // around the middle. For a place of 400 by 800 at 0, 0 and one turn, the box is 800 by 400 at
  // left -200 and top 200. Both have their middle at 200, 400, so the turned box fills the place
  // exactly.
  const isSideways = quarterTurns % 2 === 1;
  const own = isSideways ? { width: height, height: width } : { width, height };
  return {
    position: 'absolute' as const,
    left: x + (width - own.width) / 2,
    top: y + (height - own.height) / 2,
    ...own,
    transform: [{ rotate: `${quarterTurns * 90}deg` }],
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 8,
  },
  tools: { justifyContent: 'center', minHeight: 72 },
  title: { flexShrink: 1 },
  action: {
    minWidth: 48,
    minHeight: 48,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
  // Leaves room for half a handle around the picture.
  stage: { flex: 1, margin: 24 },
  loading: { flex: 1 },
  busy: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
