import type { Route } from '../router';

/** Tells a device that it reaches the internet. */
export const probeRoutes: Route[] = [
  { method: 'GET', path: '/probe', handle: () => ({ status: 204 }) },
];
