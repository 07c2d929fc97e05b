import { Request } from './Request';

/** Gets the access token for the push server. */
export class Auth extends Request {
  async getToken() {
    this.body = { Key: this.pushApiKey };
    const answer = await this.send('POST', `${this.urlApi}/auth`);
    const token = answer ? answer.token : undefined;
    if (!token) throw new Error('Failed generating push token');
    return token;
  }
}
