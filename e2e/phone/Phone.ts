/**
 * A simulated phone. It runs the app's real bundle for Android or iOS in Node.js and replaces the native
 * modules. The replacements refuse what the real modules refuse, and the engine lacks what Hermes lacks.
 * So most errors that would happen on a phone also happen here. Nothing is drawn. To see how the app
 * looks, use a browser.
 *
 *     PhonePage       finds and presses things on the screen; tests use it
 *     Phone           keeps everything that outlives the app: the clock, the stores, the settings
 *     AppRun          the running app, with its engine and its native views
 *     natives/        the native modules, in files by their purpose
 *     views/          what native views do by themselves, such as loading a page or reading a code
 *     refusals        property values that browsers accept but native views don't
 *
 * When the app gets a new library, add its native module to `natives`. A failing test names the missing
 * module. The library's Kotlin and Swift files show what the module accepts and returns.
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
  /** Calls that a real phone would refuse, and errors that nothing has caught. */
  readonly faults: string[] = [];
  /** Native modules and methods that the app wanted to use but `natives` does not have. */
  readonly unknownNatives = new Set<string>();
  readonly clock = new Clock((error) => this.complain(error));
  readonly device: Device;
  readonly dialogs = new Dialogs(this);
  readonly network = new Network(this);
  readonly presentation = new Presentation(this);
  readonly stores = new Stores();
  app?: AppRun;
  state: 'active' | 'background' = 'active';
  /** The token by which push messages reach the phone. It stays when the app ends. */
  messagingToken?: string;
  /** Ends when the app has got all presses and messages. */
  private reacting = Promise.resolve();
  private opening: DeviceNews['openingMessage'] | null = null;
  /** The message that opened the app at its first start, or null. Undefined before that start. */
  private firstOpening?: DeviceNews['openingMessage'] | null;

  constructor(
    readonly build: PhoneBuild,
    private readonly services: World,
  ) {
    this.device = new Device(services, (news) => this.receive(news));
  }

  /** The address of the services. */
  get sandbox(): string {
    return this.services.origin;
  }

  /** How many requests and reports the app has sent. */
  get requests(): number {
    return this.network.sent + this.device.sent;
  }

  /** Whether the app waits for an answer that no test holds back. */
  get isWaiting(): boolean {
    return this.network.unanswered + this.device.unsent > this.services.holds.waiting;
  }

  get platform(): Platform {
    return this.build.platform;
  }

  /** Starts the app. If it is running, ends it first. */
  async start(): Promise<void> {
    this.app?.end();
    this.app = undefined;
    this.clock.clear();
    const { backgroundMessages = [], openingMessage = null } = await this.device.connect();
    this.firstOpening ??= openingMessage;
    // Android keeps the app among the recent apps, together with the message that first opened it.
    const kept = this.platform === 'android' ? this.firstOpening : null;
    this.opening = openingMessage ?? kept;
    this.app = new AppRun(this);
    for (const message of backgroundMessages) await this.app.receiveInBackground(message);
    this.app.show();
  }

  /** Waits until the app has received all changes that the test has made to the phone. */
  async hear(): Promise<void> {
    await this.device.hear();
    await this.reacting;
  }

  /** Moves the app to the background or to the front. */
  turn(state: Phone['state']): void {
    this.state = state;
    if (state === 'background' && this.device.state.endsPages) this.app?.pages.end();
    this.emit('appStateDidChange', { app_state: state });
    if (this.platform === 'android') this.emit('appStateFocusChange', state === 'active');
  }

  /** Gives the message whose notification opened the app. Gives it only once, as real phones do. */
  takeOpeningMessage(): DeviceNews['openingMessage'] | null {
    const { opening } = this;
    this.opening = null;
    return opening;
  }

  readonly emit = (event: string, value: unknown): void => this.app?.emit(event, value);

  readonly complain = (fault: unknown): void => {
    // `instanceof Error` does not work here, because the app has its own `Error` class.
    const isError = typeof fault === 'object' && fault !== null && 'stack' in fault;
    this.faults.push(String(isError ? fault.stack : fault));
  };

  close(): void {
    this.app?.end();
    this.clock.clear();
    this.device.close();
    this.network.close();
  }

  private receive({ state, stored = {}, pressed, ...messages }: DeviceNews): void {
    const { message, backgroundMessages = [] } = messages;
    const { app } = this;
    for (const [name, value] of Object.entries(stored)) this.stores.put(name, value);
    if (state) this.network.tell();
    if (message) this.emit('rnfb_messaging_message_received', message);
    // While the app is closed, `start` hands over these messages.
    if (app) for (const each of backgroundMessages) this.react(() => app.receiveInBackground(each));
    if (pressed) this.react(() => this.pressBackKey());
  }

  private react(action: () => Promise<void>): void {
    this.reacting = this.reacting.then(action);
  }

  /** Presses Android's back key once the screen has stopped moving, as a person does. */
  private async pressBackKey(): Promise<void> {
    await this.clock.runFor(TRANSITION);
    const screen = this.app?.screen;
    if (this.platform === 'ios') this.complain('An iPhone has no back key');
    // While a dialog is open, only the dialog receives the back key.
    const dialog = screen?.views().findLast(isDialog);
    if (dialog) screen?.tell(dialog, 'topRequestClose');
    else this.emit('hardwareBackPress', undefined);
  }
}
