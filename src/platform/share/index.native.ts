import { Share as SystemShare } from 'react-native';
import type { Share } from './types';

export const share: Share = {
  async shareText(text, title, address) {
    // Without a scheme such as "https:" the system would look for a file of this name.
    const url = /^\w+:/.test(address ?? '') ? address : undefined;
    const { action } = await SystemShare.share({ message: text, title, url });
    return action === SystemShare.sharedAction;
  },
};
