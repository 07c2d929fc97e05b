/*
 * Lays out a page that scrolls, with a picture, a title, further content and a message in the
 * upper part and the buttons below. All props that it doesn't use itself go on to `Actions`
 * unchanged. An `svg` wins over an `image`, and with neither of them the title comes first.
 */
import { memo, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  ScrollView,
  StatusBar,
  StyleSheet,
  View,
} from 'react-native';
import { Box } from '@/components/Box';
import { TheText } from '@/components/TheText';
import { Actions, type ActionsProps } from './Actions';

interface MessageScreenProps extends ActionsProps {
  /** The illustration above the title. */
  svg?: ReactNode;
  /** Shown when there is no `svg`. */
  image?: ImageSourcePropType;
  /**
   * Also the label of the `image` for screen readers. An `svg` gets no label here and has to bring
   * its own.
   */
  title: string;
  /** Shown between the title and the message. */
  children?: ReactNode;
  message?: string;
}

/** A full-screen message: illustration, title, text and up to three actions. */
export const MessageScreen = memo(function MessageScreen({
  svg,
  image,
  title,
  children,
  message,
  ...actions
}: MessageScreenProps) {
  // `memo` compares the props one by one, so a new `svg` element or a new handler from the parent
  // draws the screen again.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <StatusBar translucent barStyle="dark-content" backgroundColor="transparent" />
      <Box flexGrow={1} flexShrink={0} px={2} pb={2}>
        <View style={styles.upper}>
          {svg ? (
            <View style={styles.picture}>{svg}</View>
          ) : image ? (
            <Image
              source={image}
              resizeMode="contain"
              accessibilityLabel={title}
              style={[styles.picture, styles.image]}
            />
          ) : null}
          <Box px={2} alignItems="center">
            <TheText
              variant="h4"
              align="center"
              paragraph
              textBreakStrategy="balanced"
              accessibilityRole="header"
              accessibilityLabel={title}
            >
              {title}
            </TheText>
            {children}
            {message ? (
              <TheText align="center" color="darkgrey" accessibilityLabel={message}>
                {message}
              </TheText>
            ) : null}
          </Box>
        </View>
        <Box alignItems="center">
          <Actions {...actions} />
        </Box>
      </Box>
    </ScrollView>
  );
});

/**
 * `flexGrow` makes the content at least as high as the screen, and `upper` takes the free height,
 * which pushes the buttons to the bottom. Content that is higher scrolls. The margin of 7% counts
 * from the width of the parent, not its height: a width of 400 gives 28.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1 },
  upper: { flexGrow: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', alignItems: 'center', marginBottom: '7%' },
  image: { height: 310 },
});
