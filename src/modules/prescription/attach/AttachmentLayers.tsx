import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectUser } from '@/components/SelectUser';
import { RecipeValidationIcon } from '../recipeIcons';
import { BusyPage } from './BusyPage';
import type { Attachment } from './useAttachment';

type Props = PropsWithChildren<
  Pick<Attachment, 'picker' | 'isChecking'> & Partial<Pick<Attachment, 'chooser'>>
>;

/** Adds the picture picker to a screen. While a picture is checked, a busy page replaces the screen. */
export const AttachmentLayers = ({ picker, chooser, isChecking, children }: Props) => (
  <View style={styles.fill}>
    {isChecking ? (
      <BusyPage
        icon={<RecipeValidationIcon />}
        title="Validando sua receita"
        subTitle="Aguarde só mais alguns segundos..."
      />
    ) : (
      children
    )}
    {chooser && <SelectUser show {...chooser} />}
    {picker}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
