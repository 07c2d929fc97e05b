import { type ComponentProps, useCallback } from 'react';
import { Menu } from 'react-native-paper';
import { useBackButton } from '@/components/Header';

interface PopupMenuProps extends Omit<ComponentProps<typeof Menu>, 'visible' | 'anchor'> {
  /** Where on the screen the menu opens; without a place it is closed. */
  place?: { x: number; y: number };
  onDismiss: () => void;
}

/** A menu in front of the screen. */
export const PopupMenu = ({ place, ...menu }: PopupMenuProps) => {
  // Paper's menu closes at Android's back key, but leaves the key to the screen as well.
  useBackButton(useCallback(() => place !== undefined, [place]));
  // A closed menu of Paper moves the browser's focus to the place where it stands.
  return place && <Menu {...menu} visible anchor={place} />;
};
