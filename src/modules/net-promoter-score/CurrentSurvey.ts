import { createContext, use } from 'react';
import type { HeaderProps } from '@/components/Header';
import type { Survey } from '@/records/survey';
import { useNavigation } from '@/services/navigation';

/** The survey for which the stack was opened. */
export const CurrentSurvey = createContext<Survey>({});

/** The survey, and the header of its screens. */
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
