/*
 * Builds the placeholder of `InvoiceClose`: two bars for the caption and the total, and three rows
 * if the company shows the split. The window is measured on each call.
 */
import { Dimensions } from 'react-native';
import type { SkeletonNode } from '@/components/SkeletonContent';
import type { HeaderFlags } from './useHeaderFlags';

/** Grey shapes for the header of a closed cycle while it loads. */
export const InvoiceCloseSkeleton = ({ showSubsidized }: HeaderFlags): SkeletonNode[] => [
  {
    key: 'header',
    width: Dimensions.get('window').width - 25,
    alignSelf: 'center',
    children: [
      bar('label', 140, 20),
      bar('total', 70, 35),
      ...(showSubsidized ? [120, 180, 100].map(labelWithValue) : []),
    ],
  },
];

const bar = (key: string, width: number, height: number): SkeletonNode => ({
  key,
  width,
  height,
  marginBottom: 8,
});

/**
 * The width also serves as the key, so the widths in the list must differ.
 */
const labelWithValue = (width: number): SkeletonNode => ({
  key: String(width),
  flexDirection: 'row',
  justifyContent: 'space-between',
  children: [bar('label', width, 20), bar('value', 60, 20)],
});
