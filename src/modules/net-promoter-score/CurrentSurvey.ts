import { createContext, use } from 'react';
import type { HeaderProps } from '@/components/Header';
import type { Survey } from '@/records/survey';
import { useNavigation } from '@/services/navigation';

/** The survey that the stack was opened for. */
export const CurrentSurvey = createContext<Survey>({});

/** The survey, and the header that its screens share. */
export function useCurrentSurvey() {
  const survey = use(CurrentSurvey);
  const { goBack } = useNavigation();
  const title = survey.title ?? '';
  const header: HeaderProps = {
    title,
    titleAccessibilityLabel: title,
    titleAccessibilityHint: title,
    backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
    onPressBack: goBack,
  };
  return { survey, header };
}
