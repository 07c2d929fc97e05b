import { View, type ViewProps } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import type { Establishment } from '@/records/establishment';
import { LocationDetailsVorna } from './LocationDetailsVorna';

interface DetailsSheetProps extends Pick<ViewProps, 'onLayout'> {
  /** The sheet is open while it has an establishment. */
  item?: Establishment;
  cardNumber?: string | null;
  onClose: () => void;
  /** Adds a cross that closes the sheet. A tap outside and the back key always close it. */
  showCloseIcon?: boolean;
}

/** The details of an establishment, above a map or a list. */
export const DetailsSheet = ({
  item,
  cardNumber,
  onClose,
  showCloseIcon = false,
  onLayout,
}: DetailsSheetProps) => (
  <BottomSheet show={Boolean(item)} customBorderTopRadius={32} disablePadding onClose={onClose}>
    {item && (
      <View onLayout={onLayout}>
        <LocationDetailsVorna
          item={item}
          cardNumber={cardNumber}
          onClose={showCloseIcon ? onClose : undefined}
        />
      </View>
    )}
  </BottomSheet>
);
