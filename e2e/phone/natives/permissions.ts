import type { Phone } from '../Phone';

/** What the app has to declare before it may ask: in Android's manifest, and in the iPhone's Info.plist. */
const declarations: Record<string, { android?: string; ios: string }> = {
  biometrics: { android: 'android.permission.USE_BIOMETRIC', ios: 'NSFaceIDUsageDescription' },
  camera: { android: 'android.permission.CAMERA', ios: 'NSCameraUsageDescription' },
  gallery: { ios: 'NSPhotoLibraryUsageDescription' },
  location: {
    android: 'android.permission.ACCESS_COARSE_LOCATION',
    ios: 'NSLocationWhenInUseUsageDescription',
  },
  'location-always': {
    android: 'android.permission.ACCESS_BACKGROUND_LOCATION',
    ios: 'NSLocationAlwaysAndWhenInUseUsageDescription',
  },
};

/** An iPhone ends an app that asks without having said what for; Android refuses without a question. */
export function checkDeclared({ build, complain }: Phone, name: string): void {
  const known = declarations[name];
  // React Native's own module takes the names of Android's.
  const declaration = known ? known[build.platform] : name;
  if (declaration && !build.declarations.includes(declaration)) {
    complain(`Asks for ${name} without having declared ${declaration}`);
  }
}

/** A permission as Expo's libraries tell it: nothing is granted until its owner was asked. */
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
