import Svg, { Path } from 'react-native-svg';

/** An exclamation mark in a circle, for a refused sign-in. */
export const SvgComponent = () => (
  <Svg width={16} height={17} viewBox="0 0 16 17" fill="none">
    <Path
      fill="#F04438"
      fillRule="evenodd"
      d="M8 1.5a7 7 0 1 0 0 14 7 7 0 0 0 0-14Zm0 1.4a5.6 5.6 0 1 1 0 11.2A5.6 5.6 0 0 1 8 2.900Zm-.7 2.5v3.900a.7.7 0 0 0 1.400 0V5.400a.7.7 0 0 0-1.400 0ZM8 10.600a.9.9 0 1 0 0 1.800.9.9 0 0 0 0-1.800Z"
    />
  </Svg>
);
