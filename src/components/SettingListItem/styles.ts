import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme';

/** Styles of a settings or menu row. */
export const styles = (
  { v2 }: Theme,
  showBorderBottom: boolean,
  paddingVertical: number,
  paddingHorizontal: number,
) =>
  StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical,
      paddingHorizontal,
      borderBottomWidth: showBorderBottom ? 1 : 0,
      borderColor: v2.palette.neutral[200],
    },
    mainContent: { flex: 1, flexDirection: 'column' },
    leftContent: { width: 24, height: 24, marginRight: 16 },
    rightContent: { marginLeft: 16 },
    title: {
      fontFamily: v2.font.family.regular,
      fontSize: v2.font.size.body,
      lineHeight: 24,
      color: v2.palette.neutral[950],
    },
    description: {
      fontFamily: v2.font.family.regular,
      fontSize: v2.font.size.bodyXs,
      lineHeight: 16,
      color: v2.palette.neutral[700],
    },
  });
