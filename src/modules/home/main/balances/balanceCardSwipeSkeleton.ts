import { Dimensions } from 'react-native';
import type { SkeletonNode } from '@/components/SkeletonContent';
import { theme } from '@/theme';

/** Grey shapes for a balance card and the dots below it. */
export const balanceCardSwipeSkeleton: SkeletonNode[] = [
  {
    key: 'block',
    width: Dimensions.get('window').width - 32,
    children: [
      {
        key: 'card',
        height: 180,
        padding: 16,
        borderRadius: 4,
        backgroundColor: theme.palette.common.black,
        justifyContent: 'space-between',
        children: [
          {
            key: 'header',
            height: 40,
            marginBottom: 12,
            flexDirection: 'row',
            children: [
              { key: 'icon', width: 40, height: 40, borderRadius: 20 },
              {
                key: 'title',
                width: 150,
                height: 16,
                marginTop: 10,
                marginLeft: 32,
                marginBottom: 6,
              },
            ],
          },
          { key: 'value', width: 240, height: 30, marginBottom: 6 },
          {
            key: 'footer',
            height: 40,
            justifyContent: 'space-between',
            flexDirection: 'row',
            children: [
              { key: 'renewal', width: 240, height: 16, marginBottom: 6, alignSelf: 'center' },
            ],
          },
          {
            key: 'link',
            height: 40,
            justifyContent: 'space-between',
            flexDirection: 'row',
            children: [
              {
                key: 'button',
                width: '100%',
                height: 24,
                marginBottom: 6,
                alignSelf: 'center',
                children: [
                  { key: 'label', width: '80%', height: 24, marginBottom: 6, alignSelf: 'center' },
                ],
              },
            ],
          },
        ],
      },
      {
        key: 'strip',
        height: 16,
        children: [{ key: 'dots', width: 63, height: 16, marginTop: 6, alignSelf: 'center' }],
      },
    ],
  },
];
