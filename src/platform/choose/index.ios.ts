/*
 * Cancel comes last, so its index lies past the options: with two options, index 2 finds none and
 * gives null.
 */
import { ActionSheetIOS } from 'react-native';
import type { Choose } from './types';

export type { Choose, Question } from './types';

export const choose: Choose = ({ title, options, cancel }) =>
  new Promise((resolve) => {
    ActionSheetIOS.showActionSheetWithOptions(
      { title, options: [...options, cancel], cancelButtonIndex: options.length },
      (index) => resolve(options[index] ?? null),
    );
  });
