import PillBottle from 'lucide-react-native/icons/pill-bottle';
import { IconTile } from '@/components/icons';
import { theme } from '@/theme';

/** Stands above a sentence that says that there is nothing. */
export const MedicinePicture = () => (
  <IconTile size={64}>
    <PillBottle size={28} color={theme.v2.palette.primaryVorna.key} />
  </IconTile>
);
