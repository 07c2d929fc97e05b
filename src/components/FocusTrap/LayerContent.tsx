import { memo, type PropsWithChildren } from 'react';

type LayerContentProps = PropsWithChildren<{ isLeaving: boolean }>;

/**
 * What a layer shows. While the layer moves away its content stays as it was, since its owner has
 * often forgotten already what the texts were about.
 */
export const LayerContent = memo(
  ({ children }: LayerContentProps) => children,
  (_, next) => next.isLeaving,
);
