// Runs the quick checks, for use during the work. Words choose unit tests whose paths contain them, and
// then only these tests run: `npm run check -- refund`.

import { imports, lint, runCheck, summarize, types, unitTests } from './lib/checks';

const words = process.argv.slice(2);
const checks = words.length > 0 ? [unitTests(words)] : [types, lint, imports, unitTests()];
void Promise.all(checks.map(runCheck)).then(summarize);
