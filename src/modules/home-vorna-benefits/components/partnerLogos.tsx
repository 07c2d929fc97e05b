/*
 * Draws a partner's mark on a rounded square of 40 by 40, as one stroked path of several separate
 * lines.
 */
import { Path, Rect, Svg } from 'react-native-svg';
import { theme } from '@/theme';

export const RuvoLogo = () => (
  <Svg width={40} height={40} viewBox="0 0 40 40">
    <Rect width={40} height={40} rx={12} fill={theme.v2.palette.partners.ruvo.primary} />
    <Path
      d="M12 28V17a5 5 0 0 1 5-5h2M24 20h8M28 16v8"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={4}
      strokeLinecap="round"
    />
  </Svg>
);
