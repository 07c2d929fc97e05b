import type { World } from '../../sandbox/world';
import type { Place } from '../Place';
import { Phone } from './Phone';
import { readBuild } from './PhoneBuild';
import { PhonePage } from './PhonePage';

/** Phones with the build in the given folder, for the given services. */
export function openPhones(
  platform: Phone['platform'],
  folder: string,
  services: World,
): Place<PhonePage> {
  const build = readBuild(folder, platform, services.origin);
  return {
    async visit() {
      const phone = new Phone(build, services);
      const app = new PhonePage(phone);
      return {
        app,
        faults: () => phone.faults,
        describe: async () => app.describe(),
        end: async () => phone.close(),
      };
    },
    close: async () => undefined,
  };
}
