// Runs only the end-to-end tests. Words choose the files whose names contain them, and `--only` chooses
// a place: `npm run e2e -- sign-in --only ios`.

import { provideBrowser } from './lib/browser';
import { runCheck, summarize } from './lib/checks';
import { endToEndTests, places } from './lib/endToEnd';

async function main(): Promise<void> {
  const words = process.argv.slice(2);
  const option = words.indexOf('--only');
  const [, only] = option < 0 ? [] : words.splice(option, 2);
  const chosen = places.filter((place) => only === undefined || place === only);
  if (chosen.length === 0) throw new Error(`--only takes ${places.join(', ')}, not ${only}`);
  if (chosen.includes('browser')) provideBrowser();
  await Promise.all(chosen.map((place) => runCheck(endToEndTests(place, words))));
  summarize();
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
