import { lazy, Suspense, useEffect } from 'react';
import { splashScreen } from '@/platform/splash-screen';
import { App } from './App';
import { followHeadings } from './tabTitle';

/** In a browser the components can be looked at by themselves, at `/gallery`. */
export const Root = () => {
  useEffect(() => followHeadings(), []);
  return globalThis.location?.pathname.startsWith('/gallery') ? <ComponentGallery /> : <App />;
};

const ComponentGallery = () => {
  useEffect(() => splashScreen.hide(), []);
  return (
    <Suspense>
      <Gallery />
    </Suspense>
  );
};

const Gallery = lazy(async () => ({ default: (await import('@/gallery')).Gallery }));
