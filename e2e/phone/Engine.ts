import { createContext, runInContext, type Script } from 'node:vm';
import type { Clock } from './Clock';
import { partsAsOnIphones } from './iphoneDates';
import type { Platform } from './Phone';

type Method = (...args: unknown[]) => unknown;

/** The app's own classes. The app's code does not accept an array from outside as an `Array`. */
interface Intrinsics {
  Array: ArrayConstructor;
  ArrayBuffer: ArrayBufferConstructor;
  Date: DateConstructor;
  Error: ErrorConstructor;
  Intl: typeof Intl;
  Object: ObjectConstructor;
  Promise: PromiseConstructor;
  Uint8Array: Uint8ArrayConstructor;
}

/**
 * The engine that runs the app's code. Each start of the app gets a new engine. It offers only what
 * Hermes, the phones' engine, offers. Values are converted to the app's classes on their way in, and to
 * the classes of Node.js on their way out.
 */
export class Engine {
  readonly globals: Intrinsics & Record<string, unknown>;
  private readonly context = createContext();
  private hasEnded = false;
  /** Connects the app's objects with the objects of Node.js behind them. `theirs` does the opposite. */
  private readonly ours = new WeakMap<object, object>();
  private readonly theirs = new WeakMap<object, object>();
  private readonly classes = new Map<unknown, { prototype: object }>();

  constructor(platform: Platform, clock: Clock) {
    this.globals = runInContext('globalThis', this.context);
    this.evaluate(withoutWhatHermesLacks);
    this.evaluate(withoutDeveloperTools);
    this.installClock(clock);
    if (platform === 'ios') this.installAppleDates();
    const { toApp } = this;
    this.globals.TextEncoder = class {
      readonly encoding = 'utf-8';
      encode = (text = '') => toApp(Buffer.from(text));
    };
    this.globals.atob = this.methodForApp((text) => atob(String(text)));
    this.globals.btoa = this.methodForApp((text) => btoa(String(text)));
  }

  run(script: Script): void {
    script.runInContext(this.context);
  }

  evaluate<Result>(source: string): Result {
    return runInContext(source, this.context);
  }

  /** Ends the app. Answers that arrive later are ignored. */
  end(): void {
    this.hasEnded = true;
  }

  /** Converts a value for the app. The arguments and results of functions are converted, too. */
  readonly toApp = (value: unknown): unknown => {
    // Texts, numbers and the app's own objects need no conversion.
    if (!(value instanceof Object)) return value;
    const known = this.theirs.get(value) ?? this.createShared(value);
    if (known) return known;
    const { globals, toApp } = this;
    if (isMethod(value)) return this.methodForApp(value);
    if (value instanceof Promise) return this.promiseForApp(value);
    if (value instanceof Error) {
      return Object.assign(new globals.Error(value.message), toApp({ ...value }));
    }
    if (value instanceof Uint8Array) return new globals.Uint8Array(value);
    if (value instanceof ArrayBuffer) return new globals.Uint8Array(new Uint8Array(value)).buffer;
    if (Array.isArray(value)) return globals.Array.from(value, toApp);
    return globals.Object.fromEntries(
      Object.entries(value).map(([name, member]) => [name, toApp(member)]),
    );
  };

  readonly fromApp = (value: unknown): unknown => {
    if (isMethod(value)) {
      return (...args: unknown[]) => this.fromApp(value(...args.map(this.toApp)));
    }
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(value)) return Array.from(value, this.fromApp);
    if (Object.getPrototypeOf(value) !== this.globals.Object.prototype) {
      return this.ours.get(value) ?? value;
    }
    return Object.fromEntries(
      Object.entries(value).map(([name, member]) => [name, this.fromApp(member)]),
    );
  };

  /**
   * Creates a class for the app that extends `base`. Behind each of its objects is an object of the class
   * `Ours`, which runs the methods and accessors.
   */
  shareClass(Ours: new (...args: never[]) => object, base: string): unknown {
    type Begin = (theirs: object, args: unknown[]) => void;
    const derive = this.evaluate<(begin: Begin) => { prototype: object }>(
      `(begin) => class extends ${base} { constructor(...args) { super(); begin(this, args); } }`,
    );
    const Theirs = derive((theirs, args) => {
      this.link(theirs, Reflect.construct(Ours, Array.from(args, this.fromApp)));
    });
    for (const [name, member] of membersOf(Ours.prototype)) {
      Object.defineProperty(Theirs.prototype, name, this.memberForApp(name, Boolean(member.get)));
    }
    this.classes.set(Ours, Theirs);
    return Theirs;
  }

  private memberForApp(name: string, isValue: boolean): PropertyDescriptor {
    const { ours, toApp, methodForApp } = this;
    const read = (theirs: object) => Reflect.get(ours.get(theirs) ?? {}, name);
    if (isValue) {
      return {
        configurable: true,
        get(this: object) {
          return toApp(read(this));
        },
      };
    }
    return {
      configurable: true,
      writable: true,
      value(this: object, ...args: unknown[]) {
        const method = (...given: unknown[]) => Reflect.apply(read(this), ours.get(this), given);
        return methodForApp(method)(...args);
      },
    };
  }

  /** Creates the app's object for an object of a shared class that was created in Node.js. */
  private createShared(value: object): object | undefined {
    const Theirs = this.classes.get(value.constructor);
    if (!Theirs) return undefined;
    const theirs: object = Object.create(Theirs.prototype);
    this.link(theirs, value);
    return theirs;
  }

  private link(theirs: object, ours: object): void {
    this.ours.set(theirs, ours);
    this.theirs.set(ours, theirs);
  }

  private readonly methodForApp =
    (method: Method): Method =>
    (...args) => {
      try {
        return this.toApp(method(...args.map(this.fromApp)));
      } catch (error) {
        throw this.toApp(error);
      }
    };

  private promiseForApp(promise: Promise<unknown>): unknown {
    return new this.globals.Promise((resolve, reject) => {
      promise.then(
        (value) => this.hasEnded || resolve(this.toApp(value)),
        (error) => this.hasEnded || reject(this.toApp(error)),
      );
    });
  }

  private installClock(clock: Clock): void {
    const { globals } = this;
    const start =
      (repeats: boolean) =>
      (callback: Method, delay: unknown, ...args: unknown[]) =>
        clock.start(() => callback(...args), delay, repeats);
    const stop = (id: number) => clock.stop(id);
    Object.assign(globals, {
      nativePerformanceNow: clock.now,
      setTimeout: start(false),
      setInterval: start(true),
      requestAnimationFrame: (callback: Method) =>
        clock.start(() => callback(clock.now()), 1000 / 60),
      clearTimeout: stop,
      clearInterval: stop,
      cancelAnimationFrame: stop,
    });
    globals.Date = new Proxy(globals.Date, {
      construct: (Own, args, target) =>
        Reflect.construct(Own, args.length > 0 ? args : [clock.now()], target),
      get: (Own, name) => (name === 'now' ? clock.now : Reflect.get(Own, name)),
    });
    globals.Date.prototype.constructor = globals.Date;
  }

  private installAppleDates(): void {
    const { Array: AppArray, Intl: AppIntl } = this.globals;
    const { DateTimeFormat, NumberFormat } = AppIntl;
    const { formatToParts } = DateTimeFormat.prototype;
    DateTimeFormat.prototype.formatToParts = function (date) {
      return AppArray.from(partsAsOnIphones(formatToParts.call(this, date)));
    };
    Reflect.deleteProperty(NumberFormat.prototype, 'formatToParts');
  }
}

/** All methods and accessors of a class, also the inherited ones. */
function membersOf(prototype: object): [name: string, member: PropertyDescriptor][] {
  if (prototype === Object.prototype) return [];
  const own = Object.entries(Object.getOwnPropertyDescriptors(prototype));
  const inherited = membersOf(Object.getPrototypeOf(prototype));
  return [...inherited, ...own].filter(([name]) => name !== 'constructor');
}

const isMethod = (value: unknown): value is Method => typeof value === 'function';

const withoutWhatHermesLacks = `{
  const remove = (from, names) => { for (const name of names) delete from[name]; };
  remove(globalThis, ['Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly']);
  remove(Array, ['fromAsync']);
  remove(Array.prototype, ['toReversed', 'toSorted', 'toSpliced', 'with']);
  remove(Map, ['groupBy']);
  remove(Object, ['groupBy']);
  remove(Promise, ['try', 'withResolvers']);
  remove(Set.prototype, [
    'difference', 'intersection', 'isDisjointFrom', 'isSubsetOf', 'isSupersetOf',
    'symmetricDifference', 'union',
  ]);
  const known = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
  for (const { prototype } of [Intl.DateTimeFormat, Intl.NumberFormat]) {
    remove(prototype, ['formatRange', 'formatRangeToParts']);
  }
  remove(Intl, Object.getOwnPropertyNames(Intl).filter((name) => !known.includes(name)));
}`;

/**
 * Builds for development report every component to React's developer tools, which takes longer than the
 * drawing itself. This hook ignores the reports, as if no tools were connected.
 */
const withoutDeveloperTools = `{
  const nothing = () => undefined;
  globalThis.console = { createTask: undefined, timeStamp: undefined };
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    renderers: new Map(),
    supportsFiber: true,
    inject: nothing,
    on: nothing,
    onScheduleFiberRoot: nothing,
    onCommitFiberRoot: nothing,
    onCommitFiberUnmount: nothing,
  };
}`;
