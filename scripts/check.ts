// The quick part of the tests, for while one works.

import { imports, lint, runCheck, summarize, types, unitTests } from './lib/checks';

void Promise.all([types, lint, imports, unitTests].map(runCheck)).then(summarize);
