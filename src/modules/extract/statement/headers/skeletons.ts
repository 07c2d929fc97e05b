/*
 * Describes loading placeholders as plain data: five stacked bars for the current cycle, and for a
 * closed one two bars, or five when the split is shown.
 */
import type { SkeletonNode } from '@/components/SkeletonContent';

/**
 * The width may be a percentage as well as a number, as in '96%'.
 */
const bar = (key: string, width: SkeletonNode['width'], height: number): SkeletonNode => ({
  key,
  width,
  height,
  marginBottom: 8,
});

/** The current cycle while it loads. */
export const StatementHeaderSkeleton: SkeletonNode[] = [
  {
    key: 'header',
    width: '100%',
    padding: 16,
    backgroundColor: 'transparent',
    children: [
      bar('title', 100, 16),
      bar('progress', '96%', 24),
      bar('values', 100, 26),
      bar('saving', '96%', 60),
      bar('renewal', 100, 16),
    ],
  },
];

/** A closed one. */
export const InvoiceCloseSkeleton = (showSubsidized: boolean): SkeletonNode[] => [
  bar('label', 140, 20),
  bar('total', 70, 35),
  ...(showSubsidized ? [bar('first', 180, 20), bar('second', 240, 20), bar('third', 160, 20)] : []),
];
