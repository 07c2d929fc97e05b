/*
 * Asks the system at each call, and keeps no answer.
 */
import { AccessibilityInfo } from 'react-native';
import type { IsScreenReaderEnabled } from './types';

export const isScreenReaderEnabled: IsScreenReaderEnabled = () =>
  AccessibilityInfo.isScreenReaderEnabled();
