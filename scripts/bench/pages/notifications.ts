import {
  fillNotifications,
  measureNotifications,
} from '../../../src/services/notifications/measureNotifications';

// The benchmark calls these two, and loads the page anew between them.
Object.assign(globalThis, { fillNotifications, measureNotifications });
