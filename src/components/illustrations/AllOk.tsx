/*
 * Places two figures from the family on a stage, with the badge and the sparks painted after it. A
 * figure has the base of its neck at 0, 0, so each `translate` says where that neck goes: 150, 172
 * for the mother and 236, 226 for the child. The scale stands after it and so changes the size
 * without moving the neck.
 */
import { memo } from 'react';
import { G } from 'react-native-svg';
import { Child, Mother } from './Family';
import { Illustration, type IllustrationProps } from './Illustration';
import { green, sun } from './palette';
import { Sparks, Stage } from './Stage';
import { CheckBadge } from './Things';

/** A mother and her child beside a check mark. */
export const AllOk = memo(function AllOk(props: IllustrationProps) {
  return (
    <Illustration canvas={[360, 310]} {...props}>
      <Stage color={green.pale}>
        <G transform="translate(150 172) scale(1.15)">
          <Mother />
        </G>
        <G transform="translate(236 226) scale(0.86)">
          <Child />
        </G>
      </Stage>
      <G transform="translate(284 86)">
        <CheckBadge />
      </G>
      <Sparks color={sun} d="M56 122l-8 -10M74 106v-14M94 116l8 -10" />
    </Illustration>
  );
});
