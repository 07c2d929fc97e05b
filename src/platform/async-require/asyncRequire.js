/**
 * What `import()` calls in browsers, in place of Expo's own. What several of its scripts share is a
 * script by itself, which the page names but leaves alone: the first screen does without. It comes
 * with the first `import()`, and every other one waits for it, too, as a module that runs without
 * what it needs stays broken.
 */
// With its ending, as Metro's configuration leads the name without one to this file.
const asyncRequire = require('expo/internal/async-require-module.js');

/** @type {Promise<void> | undefined} */
let arriving;

/** Nothing once the script is there, or when the page has none. */
function sharedScript() {
  const note = globalThis.document?.querySelector('script[type="text/shared"]');
  if (!note) return undefined;
  arriving ??= load(note.getAttribute('src')).then(
    () => note.remove(),
    (failure) => {
      // The next `import()` asks again.
      arriving = undefined;
      throw failure;
    },
  );
  return arriving;
}

const load = (/** @type {string | null} */ address) =>
  globalThis[`${globalThis.__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`](address);

function requireWithShared(...target) {
  const shared = sharedScript();
  if (!shared) return asyncRequire(...target);
  asyncRequire.prefetch(...target);
  return shared.then(() => asyncRequire(...target));
}

module.exports = Object.assign(requireWithShared, asyncRequire);
