import { controlRoutes } from './control';
import { deviceRoutes } from './device';
import { firebaseRoutes } from './firebase';
import type { Route } from './router';
import { businessRoutes } from './services/business';
import { captchaRoutes } from './services/captcha';
import { consentRoutes } from './services/consent';
import { identityRoutes } from './services/identity';
import { livenessRoutes } from './services/liveness';
import { noticeRoutes } from './services/notices';
import { oauthRoutes } from './services/oauth';
import { pageRoutes } from './services/pages';
import { probeRoutes } from './services/probe';
import { pushRoutes } from './services/push';
import { serviceTokenRoutes } from './services/serviceToken';
import { ssoRoutes } from './services/sso';
import { usersRoutes } from './services/users';

export const routes: readonly Route[] = [
  ...controlRoutes,
  ...deviceRoutes,
  ...firebaseRoutes,
  ...businessRoutes,
  ...identityRoutes,
  ...usersRoutes,
  ...livenessRoutes,
  ...serviceTokenRoutes,
  ...oauthRoutes,
  ...ssoRoutes,
  ...consentRoutes,
  ...noticeRoutes,
  ...pageRoutes,
  ...pushRoutes,
  ...captchaRoutes,
  ...probeRoutes,
];
