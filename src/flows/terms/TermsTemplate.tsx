/*
 * Shows one notice as a page of HTML in a modal that slides in. The parent owns `visible`: the
 * header's button, the modal's close request and the Escape of the focus trap all just call
 * `onClose`, and the modal stays until the parent sets `visible` to false.
 */
import { StyleSheet } from 'react-native';
import { FocusTrap } from '@/components/FocusTrap';
import { ScreenHeader } from '@/components/Header';
import { ScreenModal } from '@/components/LayerHost';
import { PageView } from '@/components/PageView';
import { SafeArea } from '@/components/Screen';
import { theme } from '@/theme';
import { noticePage } from './notices';

interface TermsTemplateProps {
  visible: boolean;
  /** The HTML of the notice, one of `terms`. */
  content: string;
  /**
   * Chooses the title, not the text, so it has to fit `content`: 'usage' with the HTML about
   * privacy would put that text under 'Termos de uso'.
   */
  typeTerms: 'usage' | 'privacy';
  onClose: () => void;
}

/** Shows a notice above the screen that asks the user to accept it. */
export const TermsTemplate = ({ visible, content, typeTerms, onClose }: TermsTemplateProps) => {
  // Also names the page for screen readers.
  const title = typeTerms === 'usage' ? 'Termos de uso' : 'Política de Privacidade';
  return (
    <ScreenModal
      visible={visible}
      animationType="slide"
      onRequestClose={onClose}
      statusBarTranslucent
    >
      <FocusTrap onEscape={onClose} isLeaving={!visible} style={styles.screen}>
        <SafeArea>
          <ScreenHeader
            title={title}
            titleAccessibilityHint="Tela de Termos"
            backButtonAccessibilityHint="Botão de voltar para tela anterior."
            onPressBack={onClose}
          />
          <PageView source={{ html: noticePage(content) }} accessibilityLabel={title} />
        </SafeArea>
      </FocusTrap>
    </ScreenModal>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.v2.palette.neutral.white },
});
