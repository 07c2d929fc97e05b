import { Share as SystemShare } from 'react-native';
import type { Share } from './types';

export type { Share } from './types';

export const share: Share = {
  async shareText(text, title) {
    const { action } = await SystemShare.share({ message: text, title });
    return action === SystemShare.sharedAction;
  },
};
