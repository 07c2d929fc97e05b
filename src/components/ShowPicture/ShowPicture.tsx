import FileText from 'lucide-react-native/icons/file-text';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { useFileSource } from '@/platform/files';
import { allFirstLettersUpperCase } from '@/services/text';
import { settings } from '@/settings';
import { theme } from '@/theme';
import { addressOf, isPdf } from './address';

const { palette, space } = theme.v2;

export type ShowPictureProps = {
  /** On this device or on the web. */
  uri?: string | null;
  imageName?: string;
  /** Shows a cross above the picture. */
  onPressClose?: () => void;
};

/** A picture as large as its parent lets it be; an icon with its name when it can't be shown. */
export function ShowPicture({ uri, imageName = '', onPressClose }: ShowPictureProps) {
  const address = addressOf(uri);
  const source = useFileSource(address);
  const [loaded, setLoaded] = useState<string>();
  const [failed, setFailed] = useState<string>();
  const canShow = address !== undefined && !isPdf(address) && failed !== address;
  const events = { onLoad: () => setLoaded(address), onError: () => setFailed(address) };

  return (
    <View style={styles.page}>
      {onPressClose && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Fechar"
          onPress={onPressClose}
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
        >
          <X size={20} color={palette.neutral[900]} />
        </Pressable>
      )}
      <View style={styles.content}>
        {!canShow && <FileText size={120} color={palette.primaryVorna.key} strokeWidth={1} />}
        {canShow && loaded !== address && (
          <ActivityIndicator
            size="large"
            color={palette.primaryVorna.key}
            accessibilityLabel="Carregando"
          />
        )}
        {canShow && source && (
          <Image
            source={{ uri: source }}
            resizeMode="contain"
            accessibilityLabel={PICTURE_LABEL}
            style={StyleSheet.absoluteFill}
            {...events}
          />
        )}
      </View>
      <VornaText centred>{allFirstLettersUpperCase(imageName)}</VornaText>
    </View>
  );
}

const PICTURE_LABEL = `Sua solicitação está em análise. Após verificar sua caixa de spam e não ter recebido nenhum e-mail dentro do período de 48 horas, entre em contato conosco através da central de atendimento. Telefone: ${settings.SERVICE_PHONE_TOLL_FREE}`;

const styles = StyleSheet.create({
  page: { flex: 1, gap: space.md, padding: space.md, paddingBottom: space.lg },
  close: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
  },
  pressed: { opacity: 0.72 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
