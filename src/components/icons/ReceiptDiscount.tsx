import { Circle, Path, Svg } from 'react-native-svg';

/** A receipt with a slanted stroke and two dots, for a discount. */
export const ReceiptDiscount = ({ size, color }: { size: number; color: string }) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 25 25"
    fill="none"
    stroke={color}
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Path d="M4.500 22.500V5a2.500 2.500 0 0 1 2.500-2.500h11A2.500 2.500 0 0 1 20.500 5v17.500l-2.700-1.800-2.600 1.800-2.700-1.800-2.700 1.800-2.600-1.800Z" />
    <Path d="m9.500 14.500 6-6" />
    <Circle cx={9.75} cy={8.75} r={0.75} fill={color} />
    <Circle cx={15.25} cy={14.25} r={0.75} fill={color} />
  </Svg>
);
