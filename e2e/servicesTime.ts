const OwnDate = Date;

/**
 * Lets the services use the app's clock, so that their codes and tokens expire at the right moment even
 * if a test runs slowly. This is possible because the services run in the process of the tests. The
 * returned function restores the real clock.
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
