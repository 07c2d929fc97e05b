import { configure } from '@testing-library/react-native';

// Tests wait this long only if something never happens. The limit is long because the machine may be busy.
// With a word, `npm run check` sets a shorter one.
configure({ asyncUtilTimeout: Number(process.env.WAIT_LIMIT ?? 120_000) });
