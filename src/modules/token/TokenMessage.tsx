import { View } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { TheText } from '@/components/TheText';

export const FAILURE = 'Falha na geração de token.';

interface TokenMessageProps {
  /** Seconds until the code changes. Undefined if there is no code. */
  time?: number;
  labelCounter?: string;
}

/** Says how long the code is still valid, or that there is no code. */
export const TokenMessage = ({
  time,
  labelCounter = 'Esse token irá expirar em:',
}: TokenMessageProps) => {
  if (time === undefined) {
    return (
      <LiveMessage spoken={FAILURE}>
        <TheText color="white" align="center">
          {FAILURE}
        </TheText>
      </LiveMessage>
    );
  }
  return (
    <View testID="componentTokenMessage">
      <TheText color="white" align="center">
        {labelCounter}
      </TheText>
      <TheText variant="h5" color="white" align="center">
        {`${time} ${time === 1 ? 'segundo' : 'segundos'}`}
      </TheText>
    </View>
  );
};
