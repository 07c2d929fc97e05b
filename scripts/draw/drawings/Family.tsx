import { G } from 'react-native-svg';
import { Child, Father, Mother } from '../../../src/components/illustrations/Family';
import { Illustration } from '../../../src/components/illustrations/Illustration';
import { orange, teal } from '../../../src/components/illustrations/palette';
import { Stage } from '../../../src/components/illustrations/Stage';

/** The person who gets the benefit from the company. */
export const Holder = () => (
  <Illustration canvas={[360, 310]}>
    <Stage color={teal.pale}>
      <G transform="translate(180 178) scale(1.2)">
        <Father />
      </G>
    </Stage>
  </Illustration>
);

/** The people who share the holder's benefit. */
export const Dependents = () => (
  <Illustration canvas={[360, 310]}>
    <Stage color={orange.pale}>
      <G transform="translate(148 174) scale(1.12)">
        <Mother />
      </G>
      <G transform="translate(234 226) scale(0.86)">
        <Child />
      </G>
    </Stage>
  </Illustration>
);
