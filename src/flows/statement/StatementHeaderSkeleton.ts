import { Dimensions } from 'react-native';
import type { SkeletonNode } from '@/components/SkeletonContent';

const bar = (key: string, width: SkeletonNode['width'], height: number): SkeletonNode => ({
  key,
  width,
  height,
  marginBottom: 8,
});

/** Two grey shapes, one at each end of a line. */
const ends = (key: string, height: number): SkeletonNode => ({
  key,
  width: '96%',
  flexDirection: 'row',
  justifyContent: 'space-between',
  children: [bar('left', 100, height), bar('right', 100, height)],
});

/** Grey shapes for the header of a statement that is loading. */
export const StatementHeaderSkeleton: SkeletonNode[] = [
  {
    key: 'header',
    width: Dimensions.get('window').width - 25,
    alignSelf: 'center',
    marginTop: 16,
    marginBottom: 8,
    children: [
      bar('title', 100, 16),
      ends('labels', 16),
      bar('progress', '96%', 24),
      ends('values', 26),
      bar('saving', '96%', 60),
      ends('footers', 16),
      { ...bar('centre', 100, 16), alignSelf: 'center' },
    ],
  },
];
