import type { Phone } from '../Phone';

/** A permission as Expo's libraries tell it: nothing is granted until its owner was asked. */
export function permission({ stores, device }: Phone, name: string) {
  const answer = () => {
    const isAsked = stores.permissionsAsked.has(name);
    const granted = isAsked && device.state.permissions === 'grant';
    const status = granted ? 'granted' : isAsked ? 'denied' : 'undetermined';
    return { granted, status, canAskAgain: !isAsked, expires: 'never' };
  };
  return {
    check: async () => answer(),
    async request() {
      stores.permissionsAsked.add(name);
      return answer();
    },
  };
}
