import type { LucideIcon } from 'lucide-react-native';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import Check from 'lucide-react-native/icons/check';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

const { terciaryBrand, primaryVorna } = theme.v2.palette;

/** The icon for a prescription that is being checked. */
export const RecipeValidationIcon = () => <Recipe badge={Search} color={terciaryBrand[800]} />;

const uploadColors: Record<string, string> = {
  'brand-primary-900': primaryVorna.key,
  'brand-terciary-800': '#426D07',
};

/** The icon for a prescription that is being sent. `color` is a name of `uploadColors` or a colour. */
export const RecipeUploadIcon = ({ color }: { color: string }) => (
  <Recipe badge={ArrowUp} color={uploadColors[color] ?? color} />
);

/** The icon for a prescription that was sent. */
export const RecipeSent = () => <Recipe badge={Check} color={primaryVorna.key} />;

const Recipe = ({ badge: Badge, color }: { badge: LucideIcon; color: string }) => (
  <View style={styles.drawing}>
    <ClipboardList size={72} color={color} strokeWidth={1.5} />
    <View style={[styles.badge, { backgroundColor: color }]}>
      <Badge size={18} color="#fff" strokeWidth={2.5} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  drawing: { width: 81, height: 80, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: terciaryBrand[100],
    borderRadius: 16,
  },
});
