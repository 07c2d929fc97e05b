import { Share as SystemShare } from 'react-native';
import type { Share } from './types';

export const share: Share = {
  async shareText(text, title, address) {
    // What is no address would be taken for a file.
    const url = /^\w+:/.test(address ?? '') ? address : undefined;
    const { action } = await SystemShare.share({ message: text, title, url });
    return action === SystemShare.sharedAction;
  },
};
