/*
 * Builds the app once for a platform, then starts a new phone from that build at each visit.
 * Phones of one place share the build and the services.
 */
import type { World } from '../../sandbox/world';
import { buildPhone } from '../../scripts/lib/phoneBuild';
import type { Place } from '../Place';
import { Phone } from './Phone';
import { readBuild } from './PhoneBuild';
import { PhonePage } from './PhonePage';

/** Prepares phones with the app. The app uses the given services. */
export async function openPhones(
  platform: Phone['platform'],
  services: World,
): Promise<Place<PhonePage>> {
  const build = readBuild(await buildPhone(platform), platform, services.origin);
  return {
    async visit() {
      const phone = new Phone(build, services);
      const app = new PhonePage(phone);
      return {
        app,
        // Reads the faults when called, so it can be asked again later in the visit.
        faults: () => phone.faults,
        describe: async () => app.describe(),
        end: async () => phone.close(),
      };
    },
    close: async () => undefined,
  };
}
