import { View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { cardStyles } from './cardStyles';

/** A product's name, and below it the name of the programme's company. */
export const ProductName = ({ children }: { children: string | null | undefined }) => (
  <View style={cardStyles.texts}>
    <VornaText kind="strong">{children}</VornaText>
    <VornaText kind="caption" tone="quiet">
      kellmark
    </VornaText>
  </View>
);
