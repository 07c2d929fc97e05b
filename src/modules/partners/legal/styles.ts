/*
 * Holds the text and table styles that the views of the legal texts share. SectionView, WordsView
 * and TableView combine them with a few styles of their own, which they put later in the list so
 * that they win.
 */
import { StyleSheet } from 'react-native';
import { theme } from '@/theme';

const { palette, font, border } = theme.v2;
const { neutral, supportInfo } = palette;

/**
 * The base of the body, link and table texts. It is spread first, so textLink can replace its
 * colour.
 */
const small = { fontSize: font.size.bodyXs, lineHeight: 16, color: neutral[700] };
/**
 * Sets only the colour of the lines. Each style adds its own widths: neighbouring rows have 0.5
 * below and 0.5 above, which together make a line of 1.
 */
const ruled = { borderColor: neutral[300] };

/** The styles of the partner's legal texts. */
export const styles = StyleSheet.create({
  title: {
    fontFamily: font.family.bold,
    fontSize: font.size.title3,
    lineHeight: 28,
    color: neutral[900],
    marginBottom: 16,
  },
  title2: {
    fontFamily: font.family.medium,
    fontSize: font.size.bodySm,
    lineHeight: 20,
    color: neutral[900],
    marginBottom: 12,
  },
  text: { ...small, fontFamily: font.family.regular, marginBottom: 8 },
  textMedium: { ...small, fontFamily: font.family.medium },
  textLink: {
    ...small,
    fontFamily: font.family.regular,
    color: supportInfo[600],
    textDecorationLine: 'underline',
  },
  textBoldUnderline: {
    ...small,
    fontFamily: font.family.medium,
    textDecorationLine: 'underline',
    marginBottom: 8,
  },
  listItem: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'flex-start' },
  tableContainer: {
    ...ruled,
    overflow: 'hidden',
    borderWidth: border.width.hairline,
    borderRadius: border.radius.xs,
    marginBottom: 8,
  },
  tableHeader: { flexDirection: 'row', alignItems: 'flex-start' },
  tableRow: {
    ...ruled,
    flexDirection: 'row',
    width: '100%',
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
  },
  tableColumn: { ...ruled, flex: 1, borderLeftWidth: 0.5, borderRightWidth: 0.5 },
  tableFooter: { overflow: 'hidden' },
  tableText: {
    ...small,
    fontFamily: font.family.regular,
    paddingHorizontal: 8,
    paddingVertical: 16,
  },
});
