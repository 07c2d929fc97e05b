import X from 'lucide-react-native/icons/x';
import type { HeaderProps } from '@/components/Header';
import { theme } from '@/theme';

export const TITLE = 'Ativação de cartão';

/** The header of the screens for activating a card. A cross takes the place of the back arrow. */
export const activationHeader = (asksFor: 'senha' | 'número', goBack: () => void): HeaderProps => ({
  title: TITLE,
  titleAccessibilityLabel: TITLE,
  titleAccessibilityHint: `Tela parar inserir ${
    asksFor === 'senha' ? 'a senha' : 'o número'
  } do cartão para ativar`,
  customIcon: <X size={24} color={theme.v2.palette.neutral[900]} />,
  backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
  onPressBack: goBack,
});
