// Runs the quick checks, for use during the work.

import { imports, lint, runCheck, summarize, types, unitTests } from './lib/checks';

void Promise.all([types, lint, imports, unitTests].map(runCheck)).then(summarize);
