import CircleX from 'lucide-react-native/icons/circle-x';
import FileText from 'lucide-react-native/icons/file-text';
import LockKeyholeOpen from 'lucide-react-native/icons/lock-keyhole-open';
import MailCheck from 'lucide-react-native/icons/mail-check';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { View } from 'react-native';
import { theme } from '@/theme';
import { IconTile } from './IconTile';

// The line width of large icons, so that their lines look as thick as those of small icons.
const FINE = 1.5;
const { palette } = theme.v2;

interface LargeIconProps {
  size?: number;
}

/** A sent e-mail. */
export const SendEmailIcon = ({ size = 80 }: LargeIconProps) => (
  <MailCheck size={size} color={palette.primaryVorna.key} strokeWidth={FINE} />
);

/** A document to read and accept. */
export const DocumentIcon = ({ size = 80 }: LargeIconProps) => (
  <FileText size={size} color={palette.primaryVorna.key} strokeWidth={FINE} />
);

/** For a warning after which the user can still choose. */
export const AttentionIcon = ({ size = 56 }: LargeIconProps) => (
  <TriangleAlert size={size} color={palette.secondaryOrange[500]} strokeWidth={FINE} />
);

/** Terms of use and privacy policy, on a tile of 129 by 128. */
export const TermsAndPoliciesIcon = () => (
  <View style={{ width: 129, height: 128, alignItems: 'center' }}>
    <IconTile>
      <FileText size={68} color={palette.primaryVorna.key} strokeWidth={FINE} />
      <View
        style={{
          position: 'absolute',
          right: 24,
          bottom: 22,
          padding: 3,
          borderRadius: 20,
          backgroundColor: palette.primaryVorna[50],
        }}
      >
        <ShieldCheck
          size={32}
          color={palette.primaryVorna.key}
          fill={palette.primaryBrand[200]}
          strokeWidth={2}
        />
      </View>
    </IconTile>
  </View>
);

/** For a failure. */
export const ErrorIcon = () => (
  <IconTile color="#FEECEB">
    <CircleX size={64} color="#F04438" strokeWidth={FINE} />
  </IconTile>
);

/** For a success: an open padlock. */
export const SuccessIcon = () => (
  <IconTile color="#E6F6ED">
    <LockKeyholeOpen size={64} color={palette.supportSucess[400]} strokeWidth={FINE} />
  </IconTile>
);
