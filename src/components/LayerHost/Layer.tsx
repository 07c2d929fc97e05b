import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect } from 'react';
import { Portal } from 'react-native-paper';
import { LayerContext } from './LayerHost';
import { useScreenInFront } from './useScreenInFront';

interface LayerProps {
  /** While the layer is open, screen readers ignore what is behind it. */
  open: boolean;
  children: ReactNode;
}

/**
 * Draws its children above the whole app while their screen is in front. They can still use the navigation
 * of their screen.
 */
export const Layer = ({ open, children }: LayerProps) => {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const enter = use(LayerContext);
  const isInFront = useScreenInFront();
  const isShown = open && isInFront;
  useEffect(() => (isShown ? enter() : undefined), [isShown, enter]);

  if (!isInFront) return null;
  return (
    <Portal>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    </Portal>
  );
};
