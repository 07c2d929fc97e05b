import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

interface ResizeProps {
  children: (width: number, height: number) => ReactNode;
}

/** Hands the current size of the window to its render function, also after a rotation. */
export const Resize = ({ children }: ResizeProps) => {
  const { width, height } = useWindowDimensions();
  return <>{children(width, height)}</>;
};
