import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { VariablesOf } from '@/services/graphql/schemas';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { MUTATION_AnswerSurvey } from '../documents';
import { endedNow, handleSetNps } from '../events';

/**
 * Sends the answers. Gives whether they were accepted, or undefined if they could not be sent. If they
 * were not accepted, the new home shows a message.
 */
export function useAnswerSurvey() {
  const client = useApolloClient();
  const { isFocused, navigate } = useNavigation();
  const { addError } = useStatus();
  const [time] = useState(endedNow);

  const giveUp = () => {
    // People who have left the survey meanwhile stay where they are.
    if (isFocused()) navigate('home-vorna-benefits');
    addError({
      message: 'Ops.. não foi possível enviar a pesquisa, entre em contato com o suporte',
      isVorna: true,
    });
  };

  const sendAnswerSurvey = async (variables: VariablesOf<typeof MUTATION_AnswerSurvey>) => {
    const answer = await client
      .mutate({ mutation: MUTATION_AnswerSurvey, variables })
      .catch(() => undefined);
    if (!answer) {
      giveUp();
      return undefined;
    }
    const isAccepted = answer.data?.NetPromoterScore_answerSurvey === true;
    if (!isAccepted) giveUp();
    const { customerCode } = variables.input;
    handleSetNps({ component: 'HookAnswerSurvey', customerCode, time });
    return isAccepted;
  };
  return { sendAnswerSurvey };
}
