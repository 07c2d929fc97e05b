import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '@/theme';

const { palette, font, space } = theme.v2;

interface BannerPictureProps {
  ground: string;
  title: string;
  text?: string;
  isDark?: boolean;
  /** The drawing at the right end, 132 wide and as high as the banner. */
  children: ReactNode;
}

/** The picture of a banner, with its texts. Screen readers hear the label of the button around it. */
export const BannerPicture = ({ ground, title, text, isDark, children }: BannerPictureProps) => {
  const color = isDark ? palette.neutral.white : palette.primaryBrand[900];
  return (
    <View style={[styles.picture, { backgroundColor: ground }]}>
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.2} style={[styles.title, { color }]}>
          {title}
        </Text>
        {text && (
          <Text maxFontSizeMultiplier={1.2} style={[styles.text, { color }]}>
            {text}
          </Text>
        )}
      </View>
      <View style={styles.drawing}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { zIndex: 1, flex: 1, gap: space.xxs, paddingLeft: space.md },
  title: { fontFamily: font.family.ubuntu.bold, fontSize: 17, lineHeight: 21 },
  text: { fontFamily: font.family.regular, fontSize: 13, lineHeight: 17 },
  // On narrow phones the texts may touch the drawing.
  drawing: { width: 132, height: '100%', marginLeft: -space.sm, overflow: 'hidden' },
});
