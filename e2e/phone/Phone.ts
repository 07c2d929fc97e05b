/**
 * A phone without a phone: it runs the app's real bundle for Android or iOS in Node.js, with stand-ins
 * for the native side. They refuse what the libraries' native sources refuse, and the script engine
 * lacks what Hermes lacks, so that most of what would fail on a phone fails here. Nothing is drawn:
 * how things look is seen in a browser.
 *
 *     PhonePage       finds and presses things, as a person does; what tests use
 *     Phone           what stays when the app ends: its clock, its stores, its owner's wishes
 *     AppRun          one start of the app: its script engine, its native views and what they hold
 *     natives/        the native modules, by what they are for
 *     views/          what native views do by themselves: load a page, read a code, rest on a map
 *     refusals        what native views don't take, though browsers do
 *
 * A library that is new to the app needs its module in `natives`: the first test that uses it names
 * what is missing. Look into the library's own Kotlin and Swift for what it takes and answers.
 */

import type { World } from '../../sandbox/world';
import type { DeviceNews } from '../../src/platform/simulated-device/types';
import { AppRun } from './AppRun';
import { Clock } from './Clock';
import { Device } from './Device';
import { Dialogs } from './Dialogs';
import { Network } from './natives/network';
import type { PhoneBuild } from './PhoneBuild';
import { Presentation } from './Presentation';
import { isDialog } from './Screen';
import { Stores } from './Stores';
import { TRANSITION } from './views/screens';

export type Platform = 'android' | 'ios';

export class Phone {
  /** What the app did that no phone would take, or that nobody caught. */
  readonly faults: string[] = [];
  /** Native modules and methods that the app has asked for and no stand-in has. */
  readonly unknownNatives = new Set<string>();
  readonly clock = new Clock((error) => this.complain(error));
  readonly device: Device;
  readonly dialogs = new Dialogs(this);
  readonly network = new Network(this);
  readonly presentation = new Presentation(this);
  readonly stores = new Stores();
  app?: AppRun;
  state: 'active' | 'background' = 'active';
  private pressing = Promise.resolve();
  private opening?: DeviceNews['openingMessage'];

  constructor(
    readonly build: PhoneBuild,
    private readonly services: World,
  ) {
    this.device = new Device(services, (news) => this.receive(news));
  }

  /** Where the services answer. */
  get sandbox(): string {
    return this.services.origin;
  }

  /** How many requests and reports the app has sent. */
  get requests(): number {
    return this.network.sent + this.device.sent;
  }

  /** Whether anything of the app's is on its way that no test holds back. */
  get isWaiting(): boolean {
    return this.network.unanswered + this.device.unsent > this.services.holds.waiting;
  }

  get platform(): Platform {
    return this.build.platform;
  }

  /** Starts the app; one that runs already ends before. */
  async start(): Promise<void> {
    this.app?.end();
    this.clock.clear();
    const { backgroundMessages = [], openingMessage } = await this.device.connect();
    this.opening = openingMessage;
    this.app = new AppRun(this);
    for (const message of backgroundMessages) await this.app.receiveInBackground(message);
    this.app.show();
  }

  /** Waits until the app knows what was done with the phone outside of it. */
  async hear(): Promise<void> {
    await this.device.hear();
    await this.pressing;
  }

  /** The app goes to the back or comes to the front. */
  turn(state: Phone['state']): void {
    this.state = state;
    this.emit('appStateDidChange', { app_state: state });
    if (this.platform === 'android') this.emit('appStateFocusChange', state === 'active');
  }

  /** The message whose notification has opened the app, told once. */
  takeOpeningMessage(): DeviceNews['openingMessage'] | null {
    const { opening = null } = this;
    this.opening = undefined;
    return opening;
  }

  readonly emit = (event: string, value: unknown): void => this.app?.emit(event, value);

  readonly complain = (fault: unknown): void => {
    // An error of the app's is no object of ours.
    const isError = typeof fault === 'object' && fault !== null && 'stack' in fault;
    this.faults.push(String(isError ? fault.stack : fault));
  };

  close(): void {
    this.app?.end();
    this.clock.clear();
    this.device.close();
    this.network.close();
  }

  private receive({ state, stored = {}, message, pressed }: DeviceNews): void {
    for (const [name, value] of Object.entries(stored)) this.stores.put(name, value);
    if (state) this.network.tell();
    if (message) this.emit('rnfb_messaging_message_received', message);
    if (pressed) this.pressing = this.pressing.then(() => this.pressBackKey());
  }

  /** Nobody presses while things still move. */
  private async pressBackKey(): Promise<void> {
    await this.clock.runFor(TRANSITION);
    const screen = this.app?.screen;
    if (this.platform === 'ios') this.complain('An iPhone has no back key');
    // An open dialog has a window, and the back key, of its own.
    const dialog = screen?.views().findLast(isDialog);
    if (dialog) screen?.tell(dialog, 'topRequestClose');
    else this.emit('hardwareBackPress', undefined);
  }
}
