/*
 * Shows the holder's card, then one card per dependent who has one, and opens the sent
 * prescriptions of the member that is pressed. The same screen starts a new attachment from its
 * footer button and reminds the user of waiting pictures. Both of these go through one attachment
 * state, which is also spread into `AttachmentLayers` around the page, so the layers and the
 * buttons act on the same process.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { MemoizedCard } from '@/flows/cards';
import { useNavigation } from '@/services/navigation';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import { AttachmentLayers } from '../attach/AttachmentLayers';
import { useAttachment } from '../attach/useAttachment';
import { useFamily } from '../useFamily';
import { useSale } from '../useSale';
import { CardAction } from './CardAction';

/** Lists the family. A press on a member opens their sent prescriptions, and a button attaches a new one. */
export function PrescriptionSelectVornaScreen() {
  const { navigate } = useNavigation();
  const { self, dependentsWithCard } = useFamily();
  const sale = useSale();
  // Takes the sale from the line above, which is null when the user came from "Home", so that a
  // new picture is not tied to an earlier purchase.
  const attachment = useAttachment(sale);

  // Passing "Home" as the previous screen makes the list forget the current purchase and go by the
  // card alone. Number and name may be missing; the list then shows an empty title.
  const open = (cardNumber?: string | null, name?: string | null) =>
    navigate('prescription', {
      screen: 'prescription/list-vorna',
      params: { previousScreen: 'Home', cardNumber, name },
    });

  return (
    <AttachmentLayers {...attachment}>
      <Page
        header={{
          title: 'Anexar receitas',
          titleAccessibilityHint: 'Tela de selecionar beneficiário para anexar receitas',
        }}
        footer={
          <Button
            fullWidth
            label="Anexar receita"
            accessibilityLabel="Anequiçar receita"
            onPress={attachment.attach}
          />
        }
        contentStyle={styles.content}
      >
        {attachment.hasWaiting && <CardAction onPress={attachment.sendWaiting} />}
        <View style={styles.heading}>
          <VornaText
            kind="section"
            accessibilityLabel="Beneficiários"
            accessibilityHint="Seção para listagem de Beneficiários"
          >
            Beneficiários
          </VornaText>
          <VornaText kind="secondary" tone="quiet" accessibilityLabel={INSTRUCTION}>
            {INSTRUCTION}
          </VornaText>
        </View>
        <MemoizedCard
          type="pharmacy"
          showDots={false}
          label="Titular"
          subLabel={self.name}
          accessibilityLabel={`Cartão do ${self.name}`}
          onPress={() => open(self.cardNumber, self.name)}
        />
        {dependentsWithCard.map(({ id, person, activeCard }) => {
          // Formatted for the card only. The press hands on the raw name, since the list screen
          // formats it itself. A dependent without a name gets an empty label.
          const name = allFirstLettersUpperCase(person?.name) ?? '';
          return (
            <MemoizedCard
              key={id}
              type="pharmacy"
              showDots={false}
              label="Dependente"
              subLabel={name}
              accessibilityLabel={`Cartão Vezizuder Avovarav ${name}`}
              onPress={() => open(activeCard?.number, person?.name)}
            />
          );
        })}
      </Page>
    </AttachmentLayers>
  );
}

/**
 * Shared by the visible text and its accessibility label, so that both stay the same.
 */
const INSTRUCTION = 'Selecione o beneficiário que deseja visualizar a receita.';

const { space } = theme.v2;

const styles = StyleSheet.create({
  content: { gap: space.md },
  heading: { gap: space.xxs, marginBottom: space.xs },
});
