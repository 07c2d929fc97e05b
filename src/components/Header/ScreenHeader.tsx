import { useNavigation } from '@/services/navigation';
import { Header, type HeaderProps } from './Header';

/** The header bar of a screen. Unless told otherwise its arrow goes back, and its title is read out. */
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
