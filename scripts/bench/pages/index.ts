// This import also makes the `import()` below work.
import 'expo';
import { openEmptyApp } from './EmptyApp';

if (location.pathname === '/notifications') import('./notifications');
else openEmptyApp();
