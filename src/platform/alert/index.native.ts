/*
 * Turns React Native's alert callbacks into one promise, which OK and Android's dismissal both
 * resolve.
 */
import { Alert } from 'react-native';
import type { ShowAlert } from './types';

export const showAlert: ShowAlert = (title, message) =>
  new Promise((resolve) => {
    const close = () => resolve();
    Alert.alert(title, message, [{ text: 'OK', onPress: close }], { onDismiss: close });
  });
