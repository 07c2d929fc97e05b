/*
 * Draws a crop frame over a picture, darkens the rest of the picture and turns drags into new
 * frames. It doesn't keep the frame itself: each step of a drag passes a new one to `onChange`,
 * and the caller has to hand it back as `frame` before anything moves. `frame` and `picture` share
 * one coordinate system, that of the parent view, and `moveFrame` and `moveCorner` keep the one
 * inside the other.
 */
import { useState } from 'react';
import { type GestureResponderHandlers, PanResponder, StyleSheet, View } from 'react-native';
import type { PictureArea } from '@/platform/picture-picker';
import { useLatest } from '@/services/timing';
import { type Corner, moveCorner, moveFrame } from './frame';

type CropFrameProps = {
  frame: PictureArea;
  picture: PictureArea;
  onChange: (frame: PictureArea) => void;
};

/**
 * The names do double duty: they are the keys of the handlers from `useDrag`, and their beginnings
 * and ends ("top", "Left") tell on which edges a handle sits.
 */
const corners: Corner[] = ['topLeft', 'topRight', 'bottomRight', 'bottomLeft'];

/** The frame around the part of the picture to keep. Users drag the frame or one of its corners. */
export function CropFrame(props: CropFrameProps) {
  const { x, y, width, height } = props.frame;
  const drag = useDrag(props);
  return (
    <>
      <View pointerEvents="none" style={[styles.shade, styles.clip, place(props.picture)]}>
        <View
          style={[
            styles.hole,
            { left: x - props.picture.x, top: y - props.picture.y, width, height },
          ]}
        />
      </View>
      <View style={[styles.frame, place(props.frame)]} {...drag.whole}>
        <View style={[styles.line, styles.across, { top: '33.3%' }]} />
        <View style={[styles.line, styles.across, { top: '66.6%' }]} />
        <View style={[styles.line, styles.down, { left: '33.3%' }]} />
        <View style={[styles.line, styles.down, { left: '66.6%' }]} />
      </View>
      {corners.map((corner) => (
        <View
          key={corner}
          style={[
            styles.handle,
            {
              left: (corner.endsWith('Left') ? x : x + width) - HANDLE / 2,
              top: (corner.startsWith('top') ? y : y + height) - HANDLE / 2,
            },
          ]}
          {...drag[corner]}
        >
          <View style={styles.knob} />
        </View>
      ))}
    </>
  );
}

/** Moves the frame by the distance of the drag, measured from the frame's place when the drag began. */
function useDrag(props: CropFrameProps): Record<Corner | 'whole', GestureResponderHandlers> {
  // The handlers below outlive many renders, so they read the current frame, picture and
  // `onChange` through this and not from `props`.
  const latest = useLatest(props);
  // Created once, because a drag changes the frame and so renders again; new responders in the
  // middle of a drag would lose its start.
  const [drags] = useState(() => {
    function handlers(move: (start: PictureArea, by: { dx: number; dy: number }) => PictureArea) {
      let start = props.frame;
      return PanResponder.create({
        onStartShouldSetPanResponder: () => true,
        onPanResponderTerminationRequest: () => false,
        onPanResponderGrant: () => {
          // The drag distance counts from the first touch, so it must be added to this frame and
          // not to the latest one. From x = 100, steps with dx 10 and then 20 lead to 110 and 120,
          // not to 130.
          start = latest.current.frame;
        },
        onPanResponderMove: (_, by) => latest.current.onChange(move(start, by)),
      }).panHandlers;
    }
    const byCorner = (corner: Corner) =>
      handlers((start, by) => moveCorner(start, corner, by, latest.current.picture));
    return {
      whole: handlers((start, by) => moveFrame(start, by, latest.current.picture)),
      topLeft: byCorner('topLeft'),
      topRight: byCorner('topRight'),
      bottomRight: byCorner('bottomRight'),
      bottomLeft: byCorner('bottomLeft'),
    };
  });
  return drags;
}

const place = ({ x, y, width, height }: PictureArea) => ({ left: x, top: y, width, height });

/**
 * The touch area of a corner, larger than its visible knob. Half of it lies on each side of the
 * corner: with the frame at x = 100, a left handle starts at 76.
 */
const HANDLE = 48;
/**
 * Has to exceed the distance from the frame to the farthest edge of the picture, or a strip there
 * stays bright. What reaches past the picture is cut off by `clip`.
 */
const SHADE = 2000;

const styles = StyleSheet.create({
  shade: { position: 'absolute' },
  clip: { overflow: 'hidden' },
  // A very wide border covers everything around the frame.
  hole: {
    position: 'absolute',
    boxShadow: `0 0 0 ${SHADE}px rgba(0, 0, 0, 0.55)`,
  },
  frame: { position: 'absolute', borderWidth: 2, borderColor: '#fff', cursor: 'pointer' },
  line: { position: 'absolute', backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  across: { left: 0, right: 0, height: StyleSheet.hairlineWidth },
  down: { top: 0, bottom: 0, width: StyleSheet.hairlineWidth },
  handle: {
    position: 'absolute',
    width: HANDLE,
    height: HANDLE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  knob: { width: 20, height: 20, borderRadius: 10, backgroundColor: '#fff' },
});
