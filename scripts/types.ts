// Updates the types of the GraphQL documents from the services' schemas, and checks all types.

import { runCheck, summarize, types } from './lib/checks';

void runCheck(types).then(summarize);
