import Mail from 'lucide-react-native/icons/mail';
import { IconTile } from '@/components/icons';
import { theme } from '@/theme';

/** An envelope on its tile. */
export const EmailSentRecover = () => (
  <IconTile size={144} radius={56} color={theme.v2.palette.primaryVorna[950]}>
    <Mail size={73} color="#005357" strokeWidth={1.5} />
  </IconTile>
);
