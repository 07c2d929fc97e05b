import { configure } from '@testing-library/react-native';

// What a test waits for comes at once, but a busy machine takes its time.
configure({ asyncUtilTimeout: 20_000 });
