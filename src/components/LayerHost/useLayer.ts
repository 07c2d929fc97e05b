import { createContext, use, useEffect } from 'react';

/** Tells the host that a layer opens; what it returns tells that it has closed. */
export const LayerContext = createContext<() => () => void>(() => () => undefined);

/** While `open`, the screen reader leaves out what lies below the layer. */
export function useLayer(open: boolean) {
  const enter = use(LayerContext);
  useEffect(() => (open ? enter() : undefined), [open, enter]);
}
