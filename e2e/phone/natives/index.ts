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
 * Native modules by their names, and what they give the app. What a stand-in lacks is undefined, as on
 * a phone whose library lacks it.
 */
export interface Natives {
  /** React Native's kind. */
  turbo?: Record<string, object>;
  /** Expo's kind. */
  expo?: Record<string, object>;
}

/**
 * Puts into the app's engine what phones put there before the app starts. The result holds the
 * modules of the app that the native side calls, once it has registered them.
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
      useEngineQueue: () => true,
      enablePromiseRejectionTracker: () => undefined,
      getRuntimeProperties: () => ({}),
      getEpilogues: () => [],
    },
  });
  return callable;
}

const WARNING = 2;

/** Nothing stores the navigation state, so it may hold functions. */
const harmless = /^Non-serializable values were found in the navigation state/;

/** Gives each module once, and remembers for the report of a failure what no stand-in has. */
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

/** Methods that do nothing a test could see. */
export const quiet = (names: string) =>
  Object.fromEntries(names.split(' ').map((name) => [name, () => undefined]));
