import type { Phone } from '../Phone';

/** The entries that each permission needs in Android's manifest and in the iPhone's Info.plist. */
const declarations: Record<string, { android?: string; ios: string }> = {
  biometrics: { android: 'android.permission.USE_BIOMETRIC', ios: 'NSFaceIDUsageDescription' },
  camera: { android: 'android.permission.CAMERA', ios: 'NSCameraUsageDescription' },
  location: {
    android: 'android.permission.ACCESS_COARSE_LOCATION',
    ios: 'NSLocationWhenInUseUsageDescription',
  },
  'location-always': {
    android: 'android.permission.ACCESS_BACKGROUND_LOCATION',
    ios: 'NSLocationAlwaysAndWhenInUseUsageDescription',
  },
};

/** Reports a missing entry for a permission. iPhones would end the app, and Android would refuse silently. */
export function checkDeclared({ build, complain }: Phone, name: string): void {
  const known = declarations[name];
  // React Native's own module uses Android's names for permissions.
  const declaration = known ? known[build.platform] : name;
  if (declaration && !build.declarations.includes(declaration)) {
    complain(`Asks for ${name} without having declared ${declaration}`);
  }
}

/** A permission in the form of Expo's libraries. It is never granted before the app has asked for it. */
export function permission(phone: Phone, name: string) {
  const { stores, device } = phone;
  const answer = () => {
    const isAsked = stores.permissionsAsked.has(name);
    const granted = isAsked && device.state.permissions === 'grant';
    const status = granted ? 'granted' : isAsked ? 'denied' : 'undetermined';
    return { granted, status, canAskAgain: !isAsked, expires: 'never' };
  };
  return {
    check: async () => answer(),
    async request() {
      checkDeclared(phone, name);
      stores.permissionsAsked.add(name);
      return answer();
    },
  };
}
