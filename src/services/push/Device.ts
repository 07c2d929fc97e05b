import { Auth } from './Auth';
import { type Answer, Request } from './Request';
import type { PushDeviceRegistration, RegistrationData } from './types';

export class Device extends Request {
  /** Registers the phone. Gives whether the server accepted it, and throws if a request fails. */
  async register(data: RegistrationData, balanceAccountGroupsId?: string | null) {
    const token = await new Auth().getToken();
    this.headers = { ...this.headers, Authorization: `Bearer ${token}` };
    this.body = {
      projectCode: 'tavelmira',
      card: data.card,
      balanceAccountGroupsId,
      userEmail: data.email,
      deviceId: data.token,
      deviceName: data.deviceName,
      deviceOs: data.deviceOs,
      appVersionCode: data.appVersionCode,
      appVersion: data.appVersion,
      channels: JSON.stringify(data.channels),
    } satisfies PushDeviceRegistration;
    return this.parseResponse(await this.send('POST', `${this.urlApi}/device`));
  }

  /** Does nothing, because the server can't remove a phone. */
  unregister() {}

  parseResponse(answer?: Answer) {
    if (answer === false) return false;
    if (!answer) throw new Error('Response undefined');
    if (answer.Message) throw new Error(answer.Message);
    return true;
  }
}
