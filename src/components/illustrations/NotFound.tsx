import { memo } from 'react';
import { Illustration, type IllustrationProps } from './Illustration';

export const NotFound = memo(function NotFound(props: IllustrationProps) {
  return (
    <Illustration canvas={[360, 310]} {...props}>
      {null}
    </Illustration>
  );
});
