import type { Route } from './router';

/** The simulated phone, for the browser side of the app's platform. */
export const deviceRoutes: Route[] = [];
