import { registerRootComponent } from 'expo';
import { EmptyApp } from './EmptyApp';

if (location.pathname === '/notifications') import('./notifications');
else registerRootComponent(EmptyApp);
