import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

interface ResizeProps {
  children: (width: number, height: number) => ReactNode;
}

/** Calls its render function with the size of the window, and again when the size changes. */
export const Resize = ({ children }: ResizeProps) => {
  const { width, height } = useWindowDimensions();
  return <>{children(width, height)}</>;
};
