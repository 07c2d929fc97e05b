import type { Route } from './router';

/** Remote configuration, analytics, crash log, storage and documents. */
export const firebaseRoutes: Route[] = [];
