import type { ReactNode } from 'react';
import { Entrance } from '@/components/Box';

/** Shows its children with an animation: they grow to their size and bounce. */
export const BounceInAnimation = ({ children }: { children: ReactNode }) => (
  <Entrance animation="bounceIn">{children}</Entrance>
);
