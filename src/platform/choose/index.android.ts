/*
 * Resolves with the pressed option's text, or null for cancelling and dismissing. A promise
 * settles once, so a later callback changes nothing.
 */
import { Alert } from 'react-native';
import type { Choose } from './types';

export type { Choose, Question } from './types';

export const choose: Choose = ({ title, message, options, cancel }) =>
  new Promise((resolve) => {
    const dismiss = () => resolve(null);
    const buttons = options.map((text) => ({ text, onPress: () => resolve(text) }));
    Alert.alert(title, message, [...buttons, { text: cancel, onPress: dismiss }], {
      cancelable: true,
      onDismiss: dismiss,
    });
  });
