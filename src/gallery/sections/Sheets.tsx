/*
 * Opens every kind of layer the app puts over a screen: bottom sheets, a dialog and modals.
 * Buttons in the specimens write a layer's name into one shared state, and each layer compares
 * that state with its own name to know whether to show. Closing, by whatever route, clears the
 * state. The layers are rendered beside the specimens, not inside them, and remain in the tree
 * while hidden.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { ModalContent } from '@/components/ModalContent';
import { ModalContentRebrading } from '@/components/ModalContentRebrading';
import { TextFieldCleanComponent } from '@/components/TextFieldCleanComponent';
import { TheModal } from '@/components/TheModal';
import { TheText } from '@/components/TheText';
import { SelectQuantityProductNew } from '@/flows/refund-product';
import { theme } from '@/theme';
import { Specimen } from '../Specimen';

/**
 * One name per layer. A new layer needs its name here, an opener button and an element that
 * compares open with that name; the union makes a misspelt name a type error.
 */
type Layer = 'question' | 'product' | 'confirmation' | 'options' | 'form' | 'dialog' | 'box';

/**
 * Owns the state for the seven layers, so the samples themselves stay free of any.
 */
export const Sheets = () => {
  // A single value instead of seven booleans, so two layers cannot be asked to show at once.
  // Undefined, the initial value, means that none is open.
  const [open, setOpen] = useState<Layer>();
  // Used for dismissing as well as for the buttons inside the layers, so choosing an option,
  // saving or cancelling has the same effect here: the layer goes away and nothing is kept.
  const close = () => setOpen(undefined);
  // Called as a plain function and not used as a component. A component defined in here would be a
  // new type on each render, and React would remount its button every time. Example:
  // opener('options', 'Opções') yields a button whose press sets open to 'options', which turns
  // show true for the options sheet and leaves it false for the others.
  const opener = (layer: Layer, label: string) => (
    <Button variant="secondaryVorna" label={label} onPress={() => setOpen(layer)} />
  );

  // The product layer has both a close and a back callback, and both lead to close, since there is
  // no earlier step to return to. The sheets differ in what they hold: a question with two
  // buttons, a list of options, and a form with a text field. Of the two TheModal samples, one
  // shows a header with a long title, and the other turns mobileFullScreen off and is limited to a
  // height of 260.
  return (
    <>
      <Specimen name="BottomSheet">
        {opener('confirmation', 'Confirmação')}
        {opener('options', 'Opções')}
        {opener('form', 'Formulário')}
        {opener('product', 'Produto do reembolso')}
      </Specimen>
      <Specimen name="Dialog">{opener('question', 'Pergunta')}</Specimen>
      <Specimen name="TheModal">
        {opener('dialog', 'Diálogo com título')}
        {opener('box', 'Caixa pequena')}
      </Specimen>

      <SelectQuantityProductNew
        show={open === 'product'}
        content={{
          title: 'Losartana Potássica',
          subtitle: 'Serrabela Genéricos',
          description: '50 mg c/30 comprimidos',
          isGeneric: true,
        }}
        onClose={close}
        onBack={close}
      />
      <BottomSheet show={open === 'confirmation'} onClose={close} customBorderTopRadius={32}>
        <ModalContent
          customIcon={<CircleCheck size={48} color={theme.v2.palette.supportSucess[400]} />}
          title="Deseja desbloquear seu cartão agora?"
          description="Depois do desbloqueio você já pode usar seu saldo em toda a rede credenciada."
          buttons={[
            { label: 'Desbloquear cartão', onPress: close },
            { label: 'Agora não', variant: 'secondary', onPress: close },
          ]}
        />
      </BottomSheet>
      <BottomSheet
        show={open === 'options'}
        onClose={close}
        customBorderTopRadius={32}
        showCloseHeader
        disablePadding
      >
        <ModalContent
          type="option"
          title="Como você quer enviar o documento?"
          buttons={[
            { label: 'Tirar foto', variant: 'option', onPress: close },
            {
              label: 'Escolher da galeria',
              description: 'Fotos e imagens salvas no seu celular',
              variant: 'option',
              onPress: close,
            },
            { label: 'Enviar PDF', variant: 'option', onPress: close },
          ]}
        />
        <View style={styles.end} />
      </BottomSheet>
      <BottomSheet
        show={open === 'form'}
        onClose={close}
        customBorderTopRadius={32}
        showCloseHeader
        customBehavior
      >
        <View style={styles.form}>
          <TheText variant="h4">Dê um nome ao seu cartão</TheText>
          <TextFieldCleanComponent variant="outlined" label="Nome do cartão" maxLength={20} />
          <Button label="Salvar" onPress={close} />
        </View>
      </BottomSheet>

      <Dialog isVisible={open === 'question'} onClose={close}>
        <ModalContentRebrading
          attention
          title="Deseja cancelar o pedido?"
          description="O que você já preencheu será apagado."
          buttons={[
            { label: 'Cancelar pedido', variant: 'danger', onPress: close },
            { label: 'Continuar preenchendo', variant: 'terciary', onPress: close },
          ]}
        />
      </Dialog>
      <TheModal
        open={open === 'dialog'}
        onClose={close}
        showHeader
        title="Filtrar farmácias credenciadas perto de você"
      >
        <TheText paragraph>Escolha o que a farmácia precisa ter.</TheText>
        <Button label="Aplicar filtros" onPress={close} />
      </TheModal>
      <TheModal
        open={open === 'box'}
        onClose={close}
        mobileFullScreen={false}
        customButton
        maxHeight={260}
        bgcolor="white"
      >
        <TheText paragraph>O saldo pode levar até dois dias úteis para ser atualizado.</TheText>
        <Button label="Entendi" onPress={close} />
      </TheModal>
    </>
  );
};

/**
 * The options sheet is opened with disablePadding, so the end spacer puts 32 of room below its
 * last option. The form brings its own side padding of 24 and a gap between title, field and
 * button.
 */
const styles = StyleSheet.create({
  end: { height: 32 },
  form: { paddingHorizontal: 24, gap: 16 },
});
