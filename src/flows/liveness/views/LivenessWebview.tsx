/*
 * Puts a header with a closing X above a web view that loads the given page, and grants the camera
 * to that page's origin.
 */
import X from 'lucide-react-native/icons/x';
import { Header } from '@/components/Header';
import { PageView } from '@/components/PageView';
import { SafeArea } from '@/components/Screen';
import { originOf } from '@/platform/web-view';
import { theme } from '@/theme';

interface LivenessWebviewProps {
  /**
   * Gives both the page to load and, through originOf, the camera's origin, so the two can't drift
   * apart.
   */
  uri: string;
  onClose: () => void;
}

/** The vendor's page that checks the face. Only this page may use the camera. */
export const LivenessWebview = ({ uri, onClose }: LivenessWebviewProps) => (
  <SafeArea>
    <Header
      onPressBack={onClose}
      customIcon={<X size={24} color={theme.v2.palette.neutral[900]} />}
      backButtonAccessibilityLabel="Fechar"
    />
    <PageView source={{ uri }} cameraOrigin={originOf(uri)} accessibilityLabel="Validação facial" />
  </SafeArea>
);
