/*
 * Shows a sheet that lists profiles, each with initials in an avatar and two lines of text beside
 * it. The rows come from a constant in this module and are plain views. As in ChangePicture,
 * visibility belongs to the owner, and a missing isVisible means hidden.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { BottomSheet } from '@/components/BottomSheet';
import { TheText } from '@/components/TheText';
import { SheetBody } from './SheetBody';
import { SheetTop } from './SheetTop';

interface ChangeProfileProps {
  isVisible?: boolean;
  setIsVisible?: (isVisible: boolean) => void;
}

/** A draft of the choice between profiles, with two invented profiles. */
export const ChangeProfile = ({ isVisible = false, setIsVisible }: ChangeProfileProps) => {
  // Without setIsVisible this does nothing.
  const close = () => setIsVisible?.(false);
  return (
    <BottomSheet
      show={isVisible}
      onClose={close}
      testID="componentProfileBottomSheetsChangeProfile"
    >
      <SheetBody>
        <SheetTop onClose={close}>
          <TheText variant="h4">Trocar perfil</TheText>
        </SheetTop>
        {samples.map(({ initials, name, company }) => (
          <View key={name} style={styles.profile}>
            <Avatar size="regular" color="secondary" label={initials} />
            <View style={styles.texts}>
              <TheText variant="h4">{name}</TheText>
              <TheText>{company}</TheText>
            </View>
          </View>
        ))}
      </SheetBody>
    </BottomSheet>
  );
};

/**
 * The name is the key of a row, so two entries must not share one.
 */
const samples = [
  { initials: 'MS', name: 'Maria Silva', company: 'Empresa Um' },
  { initials: 'JS', name: 'João Silva', company: 'Empresa Dois' },
];

/**
 * The texts take the width that the avatar leaves, so long names wrap.
 */
const styles = StyleSheet.create({
  profile: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
});
