import type { Engine } from '../Engine';
import type { Phone } from '../Phone';
import { animationModules } from './animations';
import { deviceModules } from './device';
import { dialogModules } from './dialogs';
import { expoGlobal } from './expo';
import { firebaseModules } from './firebase';
import { otherAppModules } from './otherApps';
import { pictureModules } from './pictures';
import { reactNativeModules } from './reactNative';
import { recorderModules } from './recorder';
import { sqliteModules } from './sqlite';
import { storageModules } from './storage';

/**
 * Native modules by their names. If a module lacks a member, the member is undefined, as on a phone with
 * an older library.
 */
export interface Natives {
  /** Modules that the app gets from React Native. */
  turbo?: Record<string, object>;
  /** Modules that the app gets from Expo. */
  expo?: Record<string, object>;
}

/**
 * Prepares the engine for the app, as phones do. Gives the app's own modules that the phone can call.
 * The app adds them when it starts.
 */
export function connectNatives(phone: Phone, engine: Engine): Map<string, () => object> {
  const { globals } = engine;
  const expoCore = expoGlobal(engine);
  globals.expo = expoCore;
  const natives: Natives[] = [
    animationModules(phone),
    deviceModules(phone),
    dialogModules(phone),
    firebaseModules(phone),
    otherAppModules(phone),
    phone.network.modules(engine),
    pictureModules(phone, engine),
    reactNativeModules(phone),
    recorderModules(phone),
    sqliteModules(phone, engine),
    storageModules(phone, engine),
  ];
  const all = (kind: keyof Natives) =>
    Object.fromEntries(natives.flatMap((one) => Object.entries(one[kind] ?? {})));
  const turbo = giver(phone, engine, all('turbo'));
  const expo = giver(phone, engine, all('expo'));

  Object.assign(expoCore, {
    modules: new Proxy({}, { get: (_, name) => expo(name) ?? undefined }),
  });

  const callable = new Map<string, () => object>();
  Object.assign(globals, {
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, module: () => object) => callable.set(name, module),
    __turboModuleProxy: turbo,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => turbo(name) }),
    nativeLoggingHook: (text: string, level: number) => {
      if (level >= WARNING && !harmless.test(text)) phone.complain(text);
    },
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker: () => undefined,
    },
  });
  return callable;
}

const WARNING = 2;

/** This warning can be ignored. The app never stores its navigation state, so it may contain functions. */
const harmless = /^Non-serializable values were found in the navigation state/;

/** Gives the function that returns a module by its name. Records missing modules for the failure's report. */
function giver(phone: Phone, engine: Engine, modules: Record<string, object>) {
  const given = new Map<string, unknown>();
  return (name: string | symbol): unknown => {
    if (typeof name !== 'string') return undefined;
    if (!given.has(name)) {
      const module = modules[name];
      if (!module) phone.unknownNatives.add(name);
      given.set(name, module ? noting(phone, name, Object(engine.toApp(module))) : null);
    }
    return given.get(name);
  };
}

const noting = (phone: Phone, name: string, module: object) =>
  new Proxy(module, {
    get(target, member) {
      const value: unknown = Reflect.get(target, member);
      if (value === undefined) phone.unknownNatives.add(`${name}.${String(member)}`);
      return value;
    },
  });

/** Creates methods that do nothing. Used for methods whose effects no test checks. */
export const quiet = (names: string) =>
  Object.fromEntries(names.split(' ').map((name) => [name, () => undefined]));
