/*
 * Puts together one run of the app and passes it what happens outside. The constructor builds the
 * engine, the native modules and the views around one `Phone`, then runs the bundle. Nothing is
 * mounted until `show`, so `Phone` can hand over background messages before it. Values reach the
 * app through `toApp`, because the engine has its own classes.
 */
import type { PushMessage } from '../../src/platform/push-messaging/types';
import { rootComponentName } from '../../src/settings/names';
import { Engine } from './Engine';
import { connectNatives } from './natives';
import type { Phone } from './Phone';
import { Screen } from './Screen';
import { connectViews } from './views';
import { ScreenReader } from './views/screenReader';
import { TextFields } from './views/textFields';
import { WebPages } from './views/webPages';

/** The running app. Each start creates a new `AppRun`. */
export class AppRun {
  readonly screen: Screen;
  readonly fields: TextFields;
  readonly pages: WebPages;
  readonly screenReader: ScreenReader;
  private readonly engine: Engine;
  private readonly callable: Map<string, () => object>;

  constructor(private readonly phone: Phone) {
    this.engine = new Engine(phone.platform, phone.clock);
    this.callable = connectNatives(phone, this.engine);
    this.screen = new Screen(this.engine, phone.complain);
    this.fields = new TextFields(this.screen);
    this.pages = new WebPages(phone, this.screen);
    this.screenReader = new ScreenReader(phone, this.screen);
    connectViews(phone, this.screen);
    // Comes last, because the script may look for native modules and views as soon as it runs.
    this.engine.run(phone.build.script);
  }

  /** Gives the app a message while the person doesn't use it, or before it shows anything. */
  async receiveInBackground(message: PushMessage): Promise<void> {
    if (this.phone.platform === 'ios')
      this.emit('rnfb_messaging_message_received_background', message);
    else {
      this.call('RN$AppRegistry', 'startHeadlessTask', [
        1,
        'ReactNativeFirebaseMessagingHeadlessTask',
        message,
      ]);
    }
    // The clock stands still by itself, so without this the timers that the message starts would
    // not run.
    await this.phone.clock.runFor(100);
  }

  show(): void {
    const parameters = { rootTag: 11, initialProps: {}, fabric: true };
    this.call('RN$AppRegistry', 'runApplication', [rootComponentName, parameters]);
  }

  emit(event: string, value: unknown): void {
    // Without a registered emitter, the event is dropped silently.
    const emitter = this.callable.get('RCTDeviceEventEmitter')?.();
    if (emitter) Reflect.get(emitter, 'emit').call(emitter, event, this.engine.toApp(value));
  }

  end(): void {
    // From here on, promises that settle late no longer reach the app.
    this.engine.end();
    this.pages.close();
  }

  private call(module: string, method: string, args: unknown[]): void {
    // If the script has not defined the module, this gives an empty object and the call below
    // throws.
    const target = Object(this.engine.globals[module]);
    target[method](...args.map(this.engine.toApp));
  }
}
