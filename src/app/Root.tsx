import { lazy, Suspense } from 'react';
import { App } from './App';

/** In a browser the components can be looked at by themselves, at `/gallery`. */
export const Root = () =>
  globalThis.location?.pathname.startsWith('/gallery') ? (
    <Suspense>
      <Gallery />
    </Suspense>
  ) : (
    <App />
  );

const Gallery = lazy(async () => ({ default: (await import('@/modules/gallery')).Gallery }));
