/*
 * Draws a table of a legal text from equal flexible columns: a header, the rows and an optional
 * footer. A row is either a plain list of cells or a group of rows with one tall cell at their
 * right. Both forms end in drawCell and drawLine, so text and bullets look the same in each.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Cell, Line, Row, Words } from './document';
import { inPlace } from './inPlace';
import { styles } from './styles';
import { WordsView } from './WordsView';

interface TableViewProps {
  /**
   * Its length also sets the width of grouped rows. A plain row needs this many cells, and a row
   * inside a group needs one fewer, or the columns stop lining up.
   */
  columns: readonly string[];
  rows: readonly Row[];
  /**
   * Left out, it draws nothing. An empty list would still draw the footer's padding.
   */
  footer?: Words;
}

export const TableView = ({ columns, rows, footer }: TableViewProps) => (
  <View style={styles.tableContainer}>
    <View style={styles.tableHeader}>
      {inPlace(columns, (label) => (
        <View style={styles.tableColumn}>
          <Text style={styles.tableText}>{label}</Text>
        </View>
      ))}
    </View>
    {inPlace(rows, (row) => (
      <View style={styles.tableRow}>
        {'beside' in row ? (
          <>
            <View style={{ width: `${100 - 100 / columns.length}%` }}>
              {inPlace(row.rows, (cells) => (
                <View style={[styles.tableRow, own.stacked]}>{inPlace(cells, drawCell)}</View>
              ))}
            </View>
            {drawCell(row.beside)}
          </>
        ) : (
          inPlace(row, drawCell)
        )}
      </View>
    ))}
    {footer && (
      <View style={styles.tableFooter}>
        <Text style={styles.tableText}>
          <WordsView words={footer} />
        </Text>
      </View>
    )}
  </View>
);

/**
 * The outer view carries the borders and an equal share of the width. An empty cell still draws
 * both views, so it keeps its column.
 */
const drawCell = (cell: Cell) => (
  <View style={styles.tableColumn}>
    <View style={own.cell}>{inPlace(cell, drawLine)}</View>
  </View>
);

const drawLine = ({ kind, text }: Line) => (
  <View style={styles.listItem}>
    {kind === 'bullet' && <Text style={[styles.tableText, own.line, own.glyph]}>•</Text>}
    <Text style={[styles.tableText, own.line, own.text]}>
      <WordsView words={text} />
    </Text>
  </View>
);

/**
 * These come after the shared styles in each style list, so line removes the padding of tableText.
 * With stacked, grouped rows grow to fill the height when the cell beside them is taller.
 */
const own = StyleSheet.create({
  stacked: { flexGrow: 1 },
  // The space around the cell's content. The lines in it have no space of their own.
  cell: { gap: 8, paddingHorizontal: 8, paddingVertical: 16 },
  line: { paddingHorizontal: 0, paddingVertical: 0 },
  glyph: { marginHorizontal: 4 },
  text: { flexShrink: 1 },
});
