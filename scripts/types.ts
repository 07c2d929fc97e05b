// The types alone, those that the GraphQL documents get from the services' schemas included.

import { runCheck, summarize, types } from './lib/checks';

void runCheck(types).then(summarize);
