import { G } from 'react-native-svg';
import { Child, Father, Mother } from '../../../src/components/illustrations/Family';
import { Illustration } from '../../../src/components/illustrations/Illustration';
import { orange, teal } from '../../../src/components/illustrations/palette';
import { Stage } from '../../../src/components/illustrations/Stage';

/** Who has the benefit by the company. */
export const Holder = () => (
  <Illustration canvas={[360, 310]}>
    <Stage color={teal.pale}>
      <G transform="translate(180 178) scale(1.2)">
        <Father />
      </G>
    </Stage>
  </Illustration>
);

/** Who has it through somebody else. */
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
