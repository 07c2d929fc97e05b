/*
 * Gathers facts about the phone and the app once, when the module loads, and replaces device
 * values that are null.
 */
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { deviceName, modelId, modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';
import type { DeviceInfo } from './types';

/**
 * Has to come before the object below, where both the name and the model number fall back to it.
 */
const model = modelName ?? '';

export const deviceInfo: DeviceInfo = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  systemVersion: osVersion ?? '',
  name: deviceName ?? model,
  model,
  // Android has only the model's name, no number.
  modelId: modelId ?? model,
  readableVersion: `${nativeApplicationVersion}.${nativeBuildVersion}`,
};
