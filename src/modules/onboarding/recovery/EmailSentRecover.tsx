/*
 * Draws an envelope as a rounded rectangle with a curved flap line and puts it on a coloured tile.
 * Both shapes take their stroke and their empty fill from the surrounding `Svg`.
 */
import { Path, Rect, Svg } from 'react-native-svg';
import { IconTile } from '@/components/icons';
import { theme } from '@/theme';

/** A picture of an envelope. */
export const EmailSentRecover = () => (
  <IconTile size={144} radius={56} color={theme.v2.palette.primaryVorna[950]}>
    <EmailSentIcon />
  </IconTile>
);

const EmailSentIcon = () => (
  <Svg width={73} height={62} viewBox="0 0 73 62" fill="none" stroke="#005357" strokeWidth={4.5}>
    <Rect x={2.25} y={2.25} width={68.5} height={57.5} rx={7} />
    <Path d="M3 13.5L32.7 32.4a7 7 0 0 0 7.6 0L70 13.5" strokeLinecap="round" />
  </Svg>
);
