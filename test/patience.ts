import { configure } from '@testing-library/react-native';

// Tests wait this long only if something never happens. The limit is long because the machine may be busy.
configure({ asyncUtilTimeout: 120_000 });
