/*
 * Draws one row of the inbox and handles its two separate actions. The check box changes the
 * selection, which belongs to the parent, while a press on the texts leads to a screen and marks
 * the message as opened. The row keeps no state, so its tick and its background follow from the
 * props alone.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { Col, Row } from '@/components/Grid';
import { TheCheckbox } from '@/components/TheCheckbox';
import { TheText } from '@/components/TheText';
import { namesScreen, useOpenMessageScreen } from '@/flows/push-target';
import { useNavigation } from '@/services/navigation';
import { markAsOpen, type NotificationItem } from '@/services/notifications';
import { theme } from '@/theme';

interface NotificationListItemProps extends NotificationItem {
  /** The selected notifications, in the order of their selection. */
  itemsToExclude: readonly string[];
  /**
   * Takes the whole new selection, not just the uuid that has changed.
   */
  setItemsToExclude: (uuids: readonly string[]) => void;
}

/** A notification with a check box. A press on the text opens it. */
export const NotificationListItem = ({
  uuid,
  title = '',
  description = '',
  createdAt,
  screen,
  link,
  open,
  itemsToExclude,
  setItemsToExclude,
}: NotificationListItemProps) => {
  const { navigate } = useNavigation();
  const openScreen = useOpenMessageScreen();
  // Derived at each render, so the tick can't differ from the parent's list.
  const isSelected = itemsToExclude.includes(uuid);

  // Builds a new array, since React would ignore the same one changed in place. With "a" and "b"
  // selected, a press on "b" leaves "a", and a press on "c" gives "a", "b", "c".
  const handleCheck = () =>
    setItemsToExclude(
      isSelected ? itemsToExclude.filter((one) => one !== uuid) : [...itemsToExclude, uuid],
    );
  const handlePress = () => {
    // A message that names a screen goes straight there. Any other is shown in full by the
    // presentation screen, which gets its texts as parameters and an empty link in place of a
    // missing one.
    if (namesScreen(screen)) openScreen(screen);
    else
      navigate('notification/notifications-presentation', { title, description, link: link ?? '' });
    // Runs for both targets, but not for messages already opened. The navigation doesn't wait for
    // it.
    if (!open) void markAsOpen({ uuid });
  };

  // The check box lies outside the Pressable, so that ticking a row doesn't open it. Empty texts
  // are left out and take no line or gap.
  return (
    <Row style={!open && styles.unopened}>
      <Col xs={2} justify="center" style={styles.box}>
        <TheCheckbox
          color="primary"
          accessibilityLabel={`Selecionar: ${title || description}`}
          input={{ checked: isSelected }}
          onChange={handleCheck}
        />
      </Col>
      <Col xs={10}>
        <Pressable
          accessibilityRole="button"
          onPress={handlePress}
          style={({ pressed }) => [styles.message, pressed && styles.pressed]}
        >
          <View style={styles.texts}>
            {title ? (
              <TheText color="textSecondary" weight="medium" numberOfLines={2}>
                {title}
              </TheText>
            ) : null}
            {description ? (
              <TheText variant="body2" color="textSecondary" numberOfLines={2}>
                {description}
              </TheText>
            ) : null}
            {createdAt ? (
              <TheText variant="body2" color="textSecondary">
                {createdAt}
              </TheText>
            ) : null}
          </View>
          <ChevronRight size={14} color={theme.palette.primary.main} />
        </Pressable>
      </Col>
    </Row>
  );
};

const styles = StyleSheet.create({
  unopened: { backgroundColor: theme.palette.primary.light },
  box: { alignItems: 'center' },
  message: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingRight: 24 },
  texts: { flex: 1, gap: 4, paddingRight: 8 },
  pressed: { opacity: 0.6 },
});
