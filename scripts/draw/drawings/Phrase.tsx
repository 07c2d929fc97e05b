import { Text } from 'react-native-svg';
import { Illustration } from '../../../src/components/illustrations/Illustration';
import { lime, white } from '../../../src/components/illustrations/palette';

/** The slogan of the welcome screen. */
export const Phrase = () => (
  <Illustration canvas={[273, 76]}>
    {[
      { text: 'Um só cartão,', y: 18, fill: white },
      { text: 'todos os tipos de cuidado.', y: 42, fill: white },
      { text: 'Porque cuidar é tavelmira', y: 66, fill: lime },
    ].map(({ text, y, fill }) => (
      <Text
        key={text}
        x={136.5}
        y={y}
        fill={fill}
        textAnchor="middle"
        fontFamily="Ubuntu"
        fontWeight="500"
        fontSize={20}
      >
        {text}
      </Text>
    ))}
  </Illustration>
);
