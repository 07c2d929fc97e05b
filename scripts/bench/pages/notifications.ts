import {
  fillNotifications,
  measureNotifications,
} from '../../../src/services/notifications/measureNotifications';

// The benchmark calls these two functions, and loads the page again between the calls.
Object.assign(globalThis, { fillNotifications, measureNotifications });
