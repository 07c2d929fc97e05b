/*
 * Draws a receipt with a face, lines of text and a code, then a tilted phone that shows the same
 * code between four corner marks. Both codes come from one component, so they can't differ in
 * pattern, just in colour and size. The default title is spelled by sound for Portuguese screen
 * readers. It is taken out of the other properties because an undefined `title` spread over it
 * would remove the default.
 */
import { memo } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from './Illustration';
import { green, grey, ink, white } from './palette';
import { Phone, TextLines } from './Things';

/** A phone reads the QR code off a smiling receipt. */
export const FrameQrCode = memo(function FrameQrCode({
  title = 'Imagem. Que érre Coude',
  ...size
}: IllustrationProps) {
  // On the receipt the code of 88 units starts at 18 and ends at 106, which leaves 18 on each side
  // of the width of 124. On the phone it is scaled to 88 × 0.77, about 68, and runs from 10 to 78
  // across, inside the corner marks at 4 and 84. The phone's transforms apply from right to left:
  // it is shrunk, turned around 50, 100 and then moved, so a new scale also shifts it against that
  // turning point.
  return (
    <Illustration canvas={[237, 255]} title={title} {...size}>
      <Rect width={237} height={255} rx={44} fill={green.pale} />
      <G transform="translate(30 18)">
        <Path
          d="M8 0H116A8 8 0 0 1 124 8V222L113.7 212L103.3 222L93 212L82.7 222L72.3 212L62 222L51.7 212L41.3 222L31 212L20.7 222L10.3 212L0 222V8A8 8 0 0 1 8 0Z"
          fill={white}
        />
        <G fill={ink}>
          <Circle cx={46} cy={30} r={4} />
          <Circle cx={78} cy={30} r={4} />
        </G>
        <Path
          d="M50 42Q62 54 74 42"
          fill="none"
          stroke={ink}
          strokeWidth={3}
          strokeLinecap="round"
        />
        <TextLines x={16} y={66} widths={[92, 70, 82]} />
        <G transform="translate(18 112)">
          <Code color={grey.shade} />
        </G>
      </G>
      <G transform="translate(122 56) rotate(8 50 100) scale(0.94)">
        <Phone>
          <G transform="translate(10 56) scale(0.77)">
            <Code color={green.base} />
          </G>
          <Path
            d="M4 66V56A6 6 0 0 1 10 50H20M68 50H78A6 6 0 0 1 84 56V66M84 116V126A6 6 0 0 1 78 132H68M20 132H10A6 6 0 0 1 4 126V116"
            fill="none"
            stroke={green.shade}
            strokeWidth={3}
            strokeLinecap="round"
          />
        </Phone>
      </G>
    </Illustration>
  );
});

/** A QR code of 88 × 88. */
const Code = ({ color }: { color: string }) => (
  <>
    <G fill="none" stroke={color} strokeWidth={7}>
      <Rect x={3.5} y={3.5} width={21} height={21} rx={3} />
      <Rect x={63.5} y={3.5} width={21} height={21} rx={3} />
      <Rect x={3.5} y={63.5} width={21} height={21} rx={3} />
    </G>
    <Path
      d="M36 0h8v8h-8zM48 8h8v12h-8zM36 16h8v12h-8zM0 36h12v8H0zM20 36h8v8h-8zM36 36h16v16H36zM60 36h8v8h-8zM76 36h12v8H76zM8 48h12v8H8zM60 52h16v8H60zM36 60h8v16h-8zM48 68h8v8h-8zM60 68h8v20h-8zM72 64h16v8H72zM40 80h16v8H40zM76 80h12v8H76z"
      fill={color}
    />
  </>
);
