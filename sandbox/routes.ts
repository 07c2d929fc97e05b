/*
 * Joins the route lists of the sandbox's services into one table. `startSandbox` in server.ts
 * passes it to `findRoute` for requests outside `/socket.io`, and `serve` then runs the route that
 * was found. A new service is reachable only after its list is spread in here.
 */
import { businessRoutes } from './business';
import { controlRoutes } from './control';
import { deviceRoutes } from './device';
import { firebaseRoutes } from './firebase';
import { identityRoutes } from './identity';
import { livenessRoutes } from './liveness';
import { pbmRoutes } from './pbm';
import type { Route } from './router';
import { captchaRoutes } from './services/captcha';
import { consentRoutes } from './services/consent';
import { noticeRoutes } from './services/notices';
import { oauthRoutes } from './services/oauth';
import { pageRoutes } from './services/pages';
import { partnerSiteRoutes } from './services/partnerSites';
import { pharmacyRoutes } from './services/pharmacy';
import { placesRoutes } from './services/places';
import { probeRoutes } from './services/probe';
import { pushRoutes } from './services/push';
import { serviceTokenRoutes } from './services/serviceToken';
import { ssoRoutes } from './services/sso';
import { usersRoutes } from './users';

/**
 * Built once when the module loads and shared by sandboxes in the same process, so data of a
 * single sandbox belongs in the `World` that handlers receive.
 */
export const routes: readonly Route[] = [
  ...controlRoutes,
  ...deviceRoutes,
  ...firebaseRoutes,
  ...businessRoutes,
  ...identityRoutes,
  ...usersRoutes,
  ...livenessRoutes,
  ...pbmRoutes,
  ...serviceTokenRoutes,
  ...oauthRoutes,
  ...ssoRoutes,
  ...consentRoutes,
  ...noticeRoutes,
  ...pageRoutes,
  ...pushRoutes,
  ...captchaRoutes,
  ...probeRoutes,
  ...placesRoutes,
  ...pharmacyRoutes,
  ...partnerSiteRoutes,
];
