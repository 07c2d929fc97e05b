/*
 * Tries out the picture picker, the permission notice and the code reader, and shows what they
 * give back. One state names the tool in use, so two can't be open at once. A picture or a code is
 * stored and closes its tool, and each new result replaces the last.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Portal } from 'react-native-paper';
import { Button } from '@/components/Button';
import { CameraPage } from '@/components/CameraPage';
import { ImagePicker, PermissionOptions } from '@/components/ImagePicker';
import { TheText } from '@/components/TheText';
import { Specimen } from '../Specimen';

/**
 * 'picker' and 'prescription' open the same `ImagePicker` with different flags.
 */
type Open = 'picker' | 'prescription' | 'permission' | 'reader';

/** Pictures, PDF files and codes. The sandbox decides what the camera sees. */
export const Capture = () => {
  // Undefined means that no tool is open.
  const [open, setOpen] = useState<Open>();
  const [result, setResult] = useState('');
  const close = () => setOpen(undefined);
  const opener = (name: Open, label: string) => (
    <Button variant="secondaryVorna" label={label} onPress={() => setOpen(name)} />
  );

  // A result that starts with 'blob:' is drawn as a picture and also written out. Others, such as
  // a scanned code or an error message, appear as text only.
  return (
    <View style={styles.list}>
      {opener('picker', 'Enviar nota fiscal')}
      {opener('prescription', 'Enviar receita')}
      {opener('permission', 'Sem acesso às fotos')}
      {opener('reader', open === 'reader' ? 'Lendo…' : 'Ler um código')}

      <Specimen name="Resultado">
        {result.startsWith('blob:') && (
          <Image source={{ uri: result }} style={styles.picture} resizeMode="contain" />
        )}
        <TheText testID="capture-result">{result || 'Nada ainda'}</TheText>
      </Specimen>

      {open === 'reader' && (
        <Specimen name="Câmera em leitura" height={320} flush>
          <CameraPage
            show
            showBottomActions={false}
            onBarCodeScanned={({ value }) => {
              // Closing unmounts the camera after the first code. An error is shown as the result
              // but leaves the reader open.
              setResult(value);
              close();
            }}
            onError={(error) => setResult(error.message)}
          />
        </Specimen>
      )}
      <Portal>
        <ImagePicker
          active={open === 'picker' || open === 'prescription'}
          isSendingPrescription={open === 'prescription'}
          isFromSbe={open === 'prescription'}
          onPicture={(path) => {
            // Unlike the camera, the picker stays mounted and only becomes inactive.
            setResult(path);
            close();
          }}
        />
      </Portal>
      <PermissionOptions show={open === 'permission'} permissionType="gallery" onClose={close} />
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 12 },
  picture: { width: '100%', height: 200 },
});
