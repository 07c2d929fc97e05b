// Runs the quick checks, for use during the work. Words choose the unit tests whose paths contain them:
// `npm run check -- refund`.

import { imports, lint, runCheck, summarize, types, unitTests } from './lib/checks';

const chosen = unitTests(process.argv.slice(2));
void Promise.all([types, lint, imports, chosen].map(runCheck)).then(summarize);
