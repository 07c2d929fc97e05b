// The end-to-end tests alone: all of them, or the files whose names hold one of the given words.

import { runCheck, summarize } from './lib/checks';
import { endToEndTests } from './lib/endToEnd';

void runCheck(endToEndTests(process.argv.slice(2))).then(summarize);
