const OwnDate = Date;

/**
 * Lets the services, which run in the tests' process, go by the app's clock: what they give expires
 * neither early nor late, however long a test takes. The returned function ends that.
 */
export function letServicesFollow(now: () => number): () => void {
  globalThis.Date = new Proxy(OwnDate, {
    construct: (Own, args, target) =>
      Reflect.construct(Own, args.length > 0 ? args : [now()], target),
    get: (Own, name) => (name === 'now' ? now : Reflect.get(Own, name)),
  });
  return () => {
    globalThis.Date = OwnDate;
  };
}
