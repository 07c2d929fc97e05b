import Constants from 'expo-constants';
import { Platform } from 'react-native';
import type { DeviceInfo } from './types';

export const deviceInfo: DeviceInfo = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  systemVersion: '15',
  name: 'Navegador',
  model: 'Simulado',
  modelId: 'browser',
  readableVersion: `${Constants.expoConfig?.version ?? '0.0.0'}.1`,
};
