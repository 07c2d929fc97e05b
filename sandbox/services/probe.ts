import type { Route } from '../router';

/** Answers phones that test whether they can reach the internet. */
export const probeRoutes: Route[] = [
  { method: 'GET', path: '/probe', handle: () => ({ status: 204 }) },
];
