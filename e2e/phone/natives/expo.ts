import type { Engine } from '../Engine';

/** The classes and functions that Expo's native core offers beside its modules. */
export function expoGlobal(engine: Engine): object {
  const core = engine.evaluate<object>(classes);
  return Object.assign(core, {
    getViewConfig: (module: string) => engine.toApp(viewConfig(module)),
  });
}

/** These classes are created in the app's engine, because the app extends them. */
const classes = `(() => {
  class EventEmitter {
    addListener(name, listener) {
      this.listeners ??= {};
      (this.listeners[name] ??= new Set()).add(listener);
      return { remove: () => this.removeListener(name, listener) };
    }
    removeListener(name, listener) { this.listeners?.[name]?.delete(listener); }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {}
  class SharedRef extends SharedObject {}
  return { EventEmitter, NativeModule, SharedObject, SharedRef };
})()`;

/** The properties and events that Expo's native views know. Phones ignore all others. */
const views: Record<string, { properties: string; events: string }> = {
  ExpoCamera: {
    properties:
      'active animateShutter autoFocus barcodeScannerEnabled barcodeScannerSettings enableTorch facing flashMode mirror mode mute pictureSize poster ratio responsiveOrientationWhenOrientationLocked videoQuality zoom',
    events:
      'AvailableLensesChanged BarcodeScanned CameraReady MountError PictureSaved ResponsiveOrientationChanged',
  },
};

function viewConfig(module: string) {
  const view = views[module];
  if (!view) return null;
  const events = view.events.split(' ');
  const attributes = [...view.properties.split(' '), ...events.map((name) => `on${name}`)];
  return {
    validAttributes: Object.fromEntries(attributes.map((name) => [name, true])),
    directEventTypes: Object.fromEntries(
      events.map((name) => [`top${name}`, { registrationName: `on${name}` }]),
    ),
  };
}
