import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette } = theme.v2;

interface StatusPillProps {
  /** The word that the colour goes with. */
  children: string;
  /** One of the usual states, or the colours of another. */
  state?: keyof typeof looks | { readonly ground: string; readonly text: string };
  icon?: ReactNode;
}

/** A small rounded badge that says how something stands. */
export const StatusPill = ({ children, state = 'neutral', icon }: StatusPillProps) => {
  const { ground, text } = typeof state === 'string' ? looks[state] : state;
  return (
    <View style={[styles.pill, { backgroundColor: ground }]}>
      {icon}
      <VornaText kind="caption" style={{ color: text }}>
        {children}
      </VornaText>
    </View>
  );
};

const looks = {
  success: { ground: palette.supportSucess[0], text: palette.supportSucess[600] },
  warning: { ground: palette.supportWarning[0], text: palette.supportWarning[600] },
  danger: { ground: palette.supportDanger[0], text: palette.supportDanger[700] },
  info: { ground: palette.supportInfo[0], text: palette.supportInfo[700] },
  neutral: { ground: palette.neutral[100], text: palette.neutral[700] },
} as const;

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    // Half the height of one line: a text of several doesn't run into the corners.
    borderRadius: 12,
  },
});
