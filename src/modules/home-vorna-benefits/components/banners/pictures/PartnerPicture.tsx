import { Circle, Path, Svg } from 'react-native-svg';
import { theme } from '@/theme';
import { BannerPicture } from './BannerPicture';

/** A heart with the line of its beat. */
export const PartnerPicture = () => (
  <BannerPicture
    isDark
    ground={theme.v2.palette.partners.ruvo.primary}
    title="Ruvo + Saúde"
    text="Descontos em exames, vacinas e cirurgias"
  >
    <Svg width={132} height={120} viewBox="0 0 132 120">
      <Circle cx={84} cy={64} r={58} fill="#2A59FF" />
      <Path
        d="M80 104C52 84 40 68 40 52C40 39 50 30 62 30C70 30 77 34 80 41C83 34 90 30 98 30C110 30 120 39 120 52C120 68 108 84 80 104Z"
        fill="#FFFFFF"
      />
      <Path
        d="M40 62H62L70 48L82 78L91 62H120"
        fill="none"
        stroke="#0037FF"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M30 20v12M24 26h12" stroke="#FFFFFF" strokeWidth={4} strokeLinecap="round" />
    </Svg>
  </BannerPicture>
);
