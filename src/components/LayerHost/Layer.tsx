import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect } from 'react';
import { Portal } from 'react-native-paper';
import { LayerContext } from './LayerHost';

interface LayerProps {
  /** While the layer is open, screen readers ignore what is behind it. */
  open: boolean;
  children: ReactNode;
}

/** Draws its children above the whole app. They can still use the navigation of their screen. */
export const Layer = ({ open, children }: LayerProps) => {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const enter = use(LayerContext);
  useEffect(() => (open ? enter() : undefined), [open, enter]);

  return (
    <Portal>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    </Portal>
  );
};
