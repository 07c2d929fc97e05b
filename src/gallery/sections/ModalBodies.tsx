/*
 * Shows modal contents directly on the page, without the modal around them, and then an Overlay
 * that really opens. The contents are static and their buttons carry no handlers. The Overlay is
 * driven by one boolean: the button in the specimen sets it and the button inside the overlay
 * clears it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/Button';
import { AttentionIcon } from '@/components/icons';
import { ModalContentRebrading } from '@/components/ModalContentRebrading';
import { Overlay } from '@/components/Overlay';
import { Specimen } from '../Specimen';

export const ModalBodies = () => {
  // Starts closed, so the gallery is not covered when this section mounts.
  const [isOpen, setOpen] = useState(false);
  // Overlay gets no close callback here, so the Fechar button inside it is the way this code
  // offers to set isOpen back to false. Removing that button would leave the overlay with nothing
  // here to close it.
  return (
    <>
      <Specimen name="ModalContentRebrading · atenção" flush>
        <ModalContentRebrading
          attention
          customIcon={<AttentionIcon />}
          title="Evite o bloqueio da sua conta"
          description="Você ainda pode tentar mais uma vez, mas recuperar sua senha agora evita o bloqueio"
          buttons={[
            { label: 'Recuperar senha' },
            { label: 'Tentar novamente', variant: 'terciary' },
          ]}
        />
      </Specimen>
      <Specimen name="ModalContentRebrading" flush>
        <ModalContentRebrading
          title="Cartão ativado"
          description="Seu cartão já pode ser usado nas farmácias da rede credenciada."
          buttons={[{ label: 'Entendi' }]}
        />
      </Specimen>
      <Specimen name="Overlay">
        <Button label="Abrir" onPress={() => setOpen(true)} />
        <Overlay open={isOpen}>
          <View style={{ margin: 24, padding: 24, borderRadius: 16, backgroundColor: '#FFFFFF' }}>
            <Button label="Fechar" onPress={() => setOpen(false)} />
          </View>
        </Overlay>
      </Specimen>
    </>
  );
};
