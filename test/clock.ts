/** The app's clock goes on by at most this many milliseconds at once. */
const STEP = 20;

const { setTimeout: start, setInterval: repeat, clearInterval: stop } = globalThis;

// Lets long timers run in short steps. If a busy machine stops a test for seconds, the app's clock stops,
// too. Otherwise the app could give up waiting for something before the test goes on.
globalThis.setTimeout = ((call: (...values: unknown[]) => void, time = 0, ...values: unknown[]) => {
  if (time <= STEP) return start(call, time, ...values);
  let steps = Math.ceil(time / STEP);
  const timer = repeat(() => {
    steps -= 1;
    if (steps > 0) return;
    stop(timer);
    call(...values);
  }, STEP);
  return timer;
}) as typeof setTimeout;
