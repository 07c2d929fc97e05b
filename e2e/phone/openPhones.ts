import type { Place } from '../Place';
import { Phone } from './Phone';
import { readBuild } from './PhoneBuild';
import { PhonePage } from './PhonePage';

/** Phones with the build in the given folder, for services at the given address. */
export function openPhones(
  platform: Phone['platform'],
  folder: string,
  sandbox: string,
): Place<PhonePage> {
  const build = readBuild(folder, platform, sandbox);
  return {
    async visit() {
      const phone = new Phone(build, sandbox);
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
