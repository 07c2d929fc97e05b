import { memo } from 'react';
import { Illustration, type IllustrationProps } from './Illustration';

export const GuyWithThumb = memo(function GuyWithThumb(props: IllustrationProps) {
  return (
    <Illustration canvas={[360, 310]} {...props}>
      {null}
    </Illustration>
  );
});
