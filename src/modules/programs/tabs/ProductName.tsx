import { View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { cardStyles } from './cardStyles';

/** A product's name above that of the firm whose programme it is in. */
export const ProductName = ({ children }: { children: string | null | undefined }) => (
  <View style={cardStyles.texts}>
    <VornaText kind="strong">{children}</VornaText>
    <VornaText kind="caption" tone="quiet">
      kellmark
    </VornaText>
  </View>
);
