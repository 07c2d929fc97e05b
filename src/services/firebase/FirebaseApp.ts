import { deviceInfo } from '@/platform/device-info';
import { inAppMessages } from '@/platform/in-app-messages';
import { pushMessaging } from '@/platform/push-messaging';
import { remoteConfig } from '@/platform/remote-config';
import { loadMessagingToken } from '@/services/push/messagingToken';
import { remoteConfigDefaults } from './defaults';
import { getRemoteConfig, getRemoteConfigInvalidateCache } from './remoteValues';
import { type FileOwner, uploadBytes, uploadFile } from './uploads';

/** Sets up the Firebase services. It has no state, so create a new one whenever you need it. */
export class FirebaseApp {
  static getRemoteConfig = getRemoteConfig;
  static getRemoteConfigInvalidateCache = getRemoteConfigInvalidateCache;

  /** Fails only if the app can't ask for the permission for messages. */
  async load() {
    if (deviceInfo.platform === 'ios') await this.requestIOSUserPermission();
    // At the same time, because the first screen waits for both.
    await Promise.all([this.loadCloudMessaging(), this.loadRemoteConfig()]);
    this.suppressInAppMessage(true).catch(() => undefined);
    return true;
  }

  async requestIOSUserPermission() {
    await pushMessaging.requestPermission();
  }

  suppressInAppMessage(isSuppressed: boolean) {
    return inAppMessages.setSuppressed(isSuppressed);
  }

  loadCloudMessaging() {
    return loadMessagingToken();
  }

  remoteConfigDefaults() {
    return remoteConfigDefaults;
  }

  /** Loads the remote configuration. Without a network the old values stay. */
  async loadRemoteConfig() {
    try {
      await remoteConfig.setDefaults(this.remoteConfigDefaults());
      await remoteConfig.fetchAndActivate();
    } catch {
      // The next load tries again.
    }
  }

  uploadToFirestore(localPath?: string | null, beneficiary?: FileOwner | null, folder = 'others') {
    return uploadFile(localPath, beneficiary, folder);
  }

  uploadBufferToFirestore(
    bytes: Uint8Array | null | undefined,
    fileName: string,
    beneficiary?: FileOwner | null,
    folder = 'others',
  ) {
    return uploadBytes(bytes, fileName, beneficiary, folder);
  }
}
