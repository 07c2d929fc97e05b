import { type ComponentProps, useCallback } from 'react';
import { Menu } from 'react-native-paper';
import { useBackButton } from '@/components/Header';
import { Layer, useInFront } from '@/components/LayerHost';

interface PopupMenuProps extends Omit<ComponentProps<typeof Menu>, 'visible' | 'anchor'> {
  /** The place on the screen where the menu opens. Without it the menu is closed. */
  place?: { x: number; y: number };
  onDismiss: () => void;
}

/** A menu in front of the screen. */
export const PopupMenu = ({ place, ...menu }: PopupMenuProps) => {
  // The library's menu closes for Android's back key, but the screen would get the key, too.
  const isOpen = place !== undefined;
  useBackButton(useCallback(() => isOpen, [isOpen]));
  useInFront(isOpen);
  // Not mounted while closed, because the library's closed menu takes the focus in browsers.
  return (
    <Layer open={isOpen}>
      {place && <Menu overlayAccessibilityLabel="Fechar menu" {...menu} visible anchor={place} />}
    </Layer>
  );
};
