import { configure } from '@testing-library/react-native';

// Ends only what hangs: what a test waits for comes at once, but a busy machine takes its time.
configure({ asyncUtilTimeout: 120_000 });
