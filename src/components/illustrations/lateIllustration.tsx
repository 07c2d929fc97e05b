import { type ComponentType, useEffect, useState } from 'react';
import { Illustration, type IllustrationProps } from './Illustration';

/**
 * An illustration whose code is loaded only when it is shown, for screens that few people see. Its space
 * is kept free until then, and stays empty without a connection:
 * `lateIllustration([145, 144], () => import('./UpdateIllustration'), 'UpdateIllustration')`.
 */
export function lateIllustration<Name extends string>(
  canvas: readonly [number, number],
  load: () => Promise<Record<Name, ComponentType<IllustrationProps>>>,
  name: Name,
) {
  return (props: IllustrationProps) => {
    const [Drawing, draw] = useState<ComponentType<IllustrationProps>>();
    useEffect(() => {
      load().then(
        (loaded) => draw(() => loaded[name]),
        () => undefined,
      );
    }, []);
    if (Drawing) return <Drawing {...props} />;
    return (
      <Illustration canvas={canvas} {...props}>
        {null}
      </Illustration>
    );
  };
}
