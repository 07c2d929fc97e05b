import { memo } from 'react';
import { Illustration, type IllustrationProps } from './Illustration';

export const MulherGeometrica = memo(function MulherGeometrica(props: IllustrationProps) {
  return (
    <Illustration canvas={[360, 310]} {...props}>
      {null}
    </Illustration>
  );
});
