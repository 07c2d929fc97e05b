/*
 * Lays out the app's icons and the round or tiled controls built around them, so that sizes and
 * colours can be compared side by side. It is static: the pressable samples get handlers that do
 * nothing. The colour variants of ButtonIcon come from one list, while the other samples are
 * written out by hand.
 */
import Heart from 'lucide-react-native/icons/heart';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { ButtonIcon } from '@/components/ButtonIcon';
import { IconButton } from '@/components/IconButton';
import {
  AttentionIcon,
  DocumentIcon,
  ErrorIcon,
  IconTile,
  SendEmailIcon,
  SuccessIcon,
  TermsAndPoliciesIcon,
  ThemedIcon,
} from '@/components/icons';
import { TheFAB } from '@/components/TheFAB';
import { Specimen } from '../Specimen';

/**
 * With as const the entries keep their literal types, so the color passed to ButtonIcon is one of
 * these four names and not a plain string. Each name is also the React key, so a duplicate here
 * would clash.
 */
const colors = ['default', 'primary', 'secondary', 'accent'] as const;

/**
 * Controls that show just an icon carry an accessibilityLabel, since they have no text for a
 * screen reader to speak. The second TheFAB has a visible label and goes without one.
 */
export const Icons = () => (
  <>
    <Specimen name="TermsAndPoliciesIcon">
      <TermsAndPoliciesIcon />
    </Specimen>
    <Specimen name="ErrorIcon, SuccessIcon">
      <ErrorIcon />
      <SuccessIcon />
    </Specimen>
    <Specimen name="IconTile · SendEmailIcon, DocumentIcon">
      <IconTile size={144} radius={56}>
        <SendEmailIcon />
      </IconTile>
      <IconTile size={144} radius={56}>
        <DocumentIcon />
      </IconTile>
    </Specimen>
    <Specimen name="AttentionIcon">
      <AttentionIcon />
    </Specimen>
    <Specimen name="ThemedIcon">
      <ThemedIcon icon={Heart} color="error" />
      <ThemedIcon icon={Heart} color="primary" width={24} height={24} />
    </Specimen>
    <Specimen name="ButtonIcon">
      {colors.map((color) => (
        <ButtonIcon
          key={color}
          color={color}
          size="fullWidth"
          accessibilityLabel="Favoritar"
          icon={<Heart size={20} color="#FFFFFF" />}
          onPress={() => undefined}
        />
      ))}
    </Specimen>
    <Specimen name="IconButton, TheFAB">
      <View style={styles.row}>
        <IconButton accessibilityLabel="Favoritar" onPress={() => undefined}>
          <Heart size={24} />
        </IconButton>
        <TheFAB icon={<Plus />} accessibilityLabel="Adicionar" onPress={() => undefined} />
        <TheFAB
          icon={<Plus color="#FFFFFF" />}
          label="Adicionar"
          color="#005357"
          onPress={() => undefined}
        />
      </View>
    </Specimen>
  </>
);

/**
 * flexWrap lets the buttons move to a second line on a narrow screen, as the labelled one is wider
 * than the rest.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
});
