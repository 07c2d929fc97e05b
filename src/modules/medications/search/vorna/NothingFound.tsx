/*
 * Puts a pill bottle icon above the given sentence and joins both into one element for screen
 * readers, so they are read as a single label.
 */
import PillBottle from 'lucide-react-native/icons/pill-bottle';
import { View } from 'react-native';
import { IconTile } from '@/components/icons';
import { EmptyBlock } from '@/components/Notice';
import { theme } from '@/theme';

interface NothingFoundProps {
  text: string;
  /**
   * Falls back to `text`, so it is needed only if the spoken words should differ from the visible
   * ones.
   */
  accessibilityLabel?: string;
}

/** Shown in place of an empty list of medicines or names. */
export const NothingFound = ({ text, accessibilityLabel = text }: NothingFoundProps) => (
  <View accessible accessibilityLabel={accessibilityLabel}>
    <EmptyBlock
      picture={
        <IconTile size={64}>
          <PillBottle size={28} color={theme.v2.palette.primaryVorna.key} />
        </IconTile>
      }
    >
      {text}
    </EmptyBlock>
  </View>
);
