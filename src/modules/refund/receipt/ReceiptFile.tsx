import { StyleSheet, View } from 'react-native';
import { DocumentPicture } from '@/components/DocumentPicture';
import { isPdf } from '@/components/ShowPicture';
import { TheText } from '@/components/TheText';

/** A receipt that fills its parent. For a PDF it shows the file's name. */
export const ReceiptFile = ({ path }: { path: string }) => (
  <View style={styles.file}>
    <View style={isPdf(path) ? styles.icon : styles.picture}>
      <DocumentPicture uri={path} iconSize={ICON} />
    </View>
    {isPdf(path) && (
      <TheText align="center" numberOfLines={2}>
        {nameOf(path)}
      </TheText>
    )}
  </View>
);

/** The file's name. Addresses are decoded; a path that is not encoded may not be decodable. */
function nameOf(path: string) {
  const name = path.replace(/.*[/#]/, '');
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

const ICON = 240;

const styles = StyleSheet.create({
  file: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  icon: { width: ICON, height: ICON, maxWidth: '100%', flexShrink: 1 },
});
