/*
 * Shows a message from the route's parameters alone, without reading the inbox again. What the
 * list item passes on is therefore all that can appear here.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { ScrollView, StyleSheet } from 'react-native';
import { PageTitle } from '@/components/PageTitle';
import { Screen, useInsets } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useRoute } from '@/services/navigation';
import { theme } from '@/theme';

/** The whole text of a message, and its link. For messages that open no screen. */
export const NotificationPresentation = () => {
  // Without parameters the page still opens, with an empty title and no button.
  const { title, description, link } =
    useRoute<'notification/notifications-presentation'>().params ?? {};
  const { bottom } = useInsets();
  // The button needs a real target: an empty link and the text "NO_LINK" both hide it. The lower
  // inset is added to the padding, so that the end of a long text can be scrolled clear of it.
  return (
    <Screen fullScreen bgcolor={theme.palette.common.white}>
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: 24 + bottom }]}>
        <PageTitle back safeArea label={title ?? ''} />
        <TheText color="textSecondary">{description}</TheText>
        {link && link !== 'NO_LINK' ? (
          <TheButton
            variant="outlined"
            color="primary"
            fullWidth
            to={link}
            icon={<ChevronRight size={18} color={theme.palette.primary.main} />}
            contentStyle={styles.label}
          >
            MAIS DETALHES
          </TheButton>
        ) : null}
      </ScrollView>
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 24 },
  // Puts the icon after the text.
  label: { flexDirection: 'row-reverse' },
});
