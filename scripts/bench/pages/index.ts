// Also sets up the `import()` below.
import 'expo';
import { openEmptyApp } from './EmptyApp';

if (location.pathname === '/notifications') import('./notifications');
else openEmptyApp();
