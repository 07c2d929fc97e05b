import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette } = theme.v2;

interface StatusPillProps {
  /** The word for the state. */
  children: string;
  /** One of the usual states, or the colours for another state. */
  state?: keyof typeof looks | { readonly ground: string; readonly text: string };
  icon?: ReactNode;
}

/** A small rounded label with a state, such as "Aprovado". */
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
    // Half the height of a single line. A larger radius would cut the corners of longer texts.
    borderRadius: 12,
  },
});
