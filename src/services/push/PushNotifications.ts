import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import dayjs from 'dayjs';
import { deviceInfo } from '@/platform/device-info';
import type { BeneficiaryProfile } from '@/records/beneficiary';
import { onSessionReset } from '@/services/session-reset';
import { getItem, removeItem, setItem } from '@/services/storage';
import { Device } from './Device';
import { onMessagingToken } from './messagingToken';
import type { RegistrationData } from './types';

const FLAG = 'fcm_vorna';
const REGISTRATION = 'push_server_data';

/** Registers the phone for the signed-in person again. Undefined while nobody is signed in. */
let registerAgain: (() => Promise<unknown>) | undefined;
onSessionReset(() => {
  registerAgain = undefined;
});
onMessagingToken(async () => {
  // The last registration counts no longer, even if the next one fails.
  await PushNotifications.destroy().catch(ignore);
  await registerAgain?.().catch(ignore);
});

/** Tells the push server to which card this phone belongs. */
export class PushNotifications {
  /**
   * Registers the phone if it is not registered yet, and again whenever its messaging token changes. Gives
   * true if it is registered now. Throws only if the profile has no card, person or company.
   */
  static async init(profile: BeneficiaryProfile, balanceAccountGroupsId?: string | null) {
    const notifications = new PushNotifications();
    const register = async () =>
      notifications.register(await notifications.registerData(profile), balanceAccountGroupsId);
    registerAgain = register;
    const data = await notifications.registerData(profile);
    return (await notifications.isRegistered(data).catch(ignore)) || register();
  }

  private async register(data: RegistrationData, balanceAccountGroupsId?: string | null) {
    // No message would arrive without the token. The phone is registered as soon as it comes.
    if (!data.token) return undefined;
    try {
      if (!(await new Device().register(data, balanceAccountGroupsId))) return undefined;
    } catch {
      return undefined;
    }
    // Without a real token no message arrives, so the next start has to register again. After a sign-out
    // during the request, the stored token is another one, and nothing may be stored for this person.
    const isCurrent = (await getItem('fcm_token')) === data.token;
    if (isCurrent && data.token !== 'error') {
      setItem(FLAG, JSON.stringify({ isRegistered: true })).catch(ignore);
      this.savePushServerRegister(data).catch(ignore);
    }
    return true;
  }

  static async destroy() {
    await new PushNotifications().removePushServerRegister();
    return true;
  }

  async registerData({ beneficiary, company }: BeneficiaryProfile): Promise<RegistrationData> {
    const card = beneficiary?.activeCard?.number;
    const person = beneficiary?.person;
    if (!card || !person || !company) throw new Error('The profile has no card, person or company');
    return {
      card,
      email: person.emails?.at(-1)?.email ?? '',
      token: await getItem('fcm_token'),
      deviceName: `${deviceInfo.name} (${deviceInfo.model})`,
      // The server expects this name for iPhones, too.
      deviceOs: 'android',
      appVersionCode: deviceInfo.systemVersion,
      appVersion: deviceInfo.readableVersion,
      channels: this.beneficiaryChannels([card], String(company.id)),
    };
  }

  /** The channels by which the server reaches all users, the users of one company, or one card. */
  beneficiaryChannels(cardNumbers: readonly string[], companyId: string) {
    const everybody = digest('Tavelmira');
    return [
      `General-${everybody}`,
      `Client-${digest(companyId)}`,
      ...cardNumbers.map((cardNumber) => `Customer-${cardNumber}-${everybody}`),
    ];
  }

  async isRegistered({ token, card }: RegistrationData) {
    const isSameDevice = (await getItem(FLAG)) && (await getItem('fcm_token')) === token;
    return Boolean(isSameDevice) && cardOf(await getItem(REGISTRATION)) === card;
  }

  savePushServerRegister({ card }: RegistrationData) {
    return setItem(REGISTRATION, JSON.stringify({ registered_at: dayjs().format(), card }));
  }

  removePushServerRegister() {
    return removeItem(REGISTRATION);
  }
}

function cardOf(registration: string | null): unknown {
  try {
    return Object(JSON.parse(registration ?? '{}')).card;
  } catch {
    return undefined;
  }
}

const digest = (text: string) => bytesToHex(md5(utf8ToBytes(text)));

const ignore = () => undefined;
