/*
 * Frames a document's picture and puts whatever the caller passes, such as buttons, below it. The
 * component only arranges: `DocumentPicture` gets the address unchanged, even when it is missing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DocumentPicture } from '@/components/DocumentPicture';
import { theme } from '@/theme';

interface ThumbnailImageProps {
  imageUri?: string | null;
  width?: number;
  /**
   * Set on both the picture and the area around it, so the space stays reserved whatever the
   * picture shows.
   */
  height?: number;
  /** Shown below the picture. */
  children?: ReactNode;
}

/** A small picture of a document in a box, with its actions. */
export const ThumbnailImage = ({
  imageUri,
  width = 140,
  height = 110,
  children,
}: ThumbnailImageProps) => (
  <View style={styles.box}>
    <View style={[styles.area, { height }]}>
      <View testID="ThumbnailImage-imageSmall" style={{ width, height }}>
        <DocumentPicture uri={imageUri} />
      </View>
    </View>
    {children}
  </View>
);

/**
 * The gap separates the picture from the children.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.palette.grey.light,
    backgroundColor: theme.palette.background.paper,
  },
  area: { width: '50%', alignItems: 'center', justifyContent: 'center' },
});
