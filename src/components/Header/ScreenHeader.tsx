import { useNavigation } from '@/services/navigation';
import { Header, type HeaderProps } from './Header';

/** The header bar of a screen. By default its arrow goes back, and screen readers say its title. */
export const ScreenHeader = (props: HeaderProps) => {
  const { goBack } = useNavigation();
  return (
    <Header
      titleAccessibilityLabel={props.title || undefined}
      backButtonAccessibilityHint="Botão de voltar para tela anterior"
      onPressBack={goBack}
      {...props}
    />
  );
};
