import type { ReactNode } from 'react';
import { Entrance } from '@/components/Box';

/** Its child grows in with a bounce. */
export const BounceInAnimation = ({ children }: { children: ReactNode }) => (
  <Entrance animation="bounceIn">{children}</Entrance>
);
