/*
 * Draws the pharmacy card as one SVG, in the coordinates of a card lying on its side, 467 by 275,
 * and turns the whole group at the end. The view box scales the result to the given size without
 * distorting it. Missing or empty texts get placeholders.
 */
import { memo } from 'react';
import Svg, { G, Path, Rect, Text } from 'react-native-svg';
import { word } from '@/components/illustrations/logoShapes';
import { maskCard } from '@/services/text';
import { type ColorRole, theme } from '@/theme';
import type { CardRecord } from './Card';

interface CardMakerProps {
  width?: number;
  height?: number;
  /**
   * Used only if `htmlColor` is missing or empty.
   */
  color?: ColorRole;
  /** A colour in place of that of the role. */
  htmlColor?: string;
  name?: CardRecord['cardName'];
  companyName?: CardRecord['companyName'];
  cardNumber?: CardRecord['cardNumber'];
}

/** The pharmacy card, turned by 90 degrees: its texts run downwards. */
export const CardMaker = memo(function CardMaker({
  width = 277,
  height = 467,
  color = 'default',
  htmlColor,
  name,
  companyName,
  cardNumber,
}: CardMakerProps) {
  // Transforms apply from right to left. The shift puts the card's centre, 233.5 by 137.5, at
  // 185.5 by 313.5, which is also the pivot and the middle of the view box. Changing one of these
  // numbers alone moves the card off centre.
  return (
    <Svg width={width} height={height} viewBox="0 0 371 627">
      <G transform="rotate(90 185.5 313.5) translate(-48 176)" fontFamily={FONT} fill="#042E08">
        <Rect width={467} height={275} rx={15} fill={htmlColor || theme.palette[color].main} />
        <Path d={word} transform="translate(338 31) scale(0.24)" fill="#FFFFFF" />
        <Rect x={375.5} y={27.6} width={10.3} height={3.4} fill="#082E48" />
        <Rect x={35} y={93.4} width={11.4} height={2.25} fill="#FFFFFF" />
        <Text x={34.5} y={111.5} fontSize={14}>
          benefício
        </Text>
        <Text x={34.5} y={125.5} fontSize={14}>
          medicamento
        </Text>
        <Text x={32.5} y={173} fontSize={32}>
          {maskCard(cardNumber) || '0000 0000 0000 0000 0'}
        </Text>
        <Text x={32.5} y={207} fontSize={16}>
          {name || 'FUNCIONÁRIO'}
        </Text>
        <Text x={32.5} y={234} fontSize={16}>
          {companyName || 'EMPRESA'}
        </Text>
      </G>
    </Svg>
  );
});

const FONT = 'Helvetica, Arial, sans-serif';
