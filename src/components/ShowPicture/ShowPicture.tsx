import FileText from 'lucide-react-native/icons/file-text';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { EmptyBlock } from '@/components/Notice';
import { VornaText } from '@/components/VornaText';
import { useFileSource } from '@/platform/files';
import { PdfView } from '@/platform/pdf';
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

/** A picture or a PDF as large as its parent lets it be; an icon where there is none to show. */
export function ShowPicture({ uri, imageName = '', onPressClose }: ShowPictureProps) {
  const address = addressOf(uri);
  const [ended, setEnded] = useState<{ address: string; hasFailed: boolean }>();
  const hasFailed = ended?.address === address ? ended?.hasFailed : undefined;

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
        {address === undefined ? (
          placeholder
        ) : hasFailed ? (
          <LiveMessage spoken={FAILED}>
            <EmptyBlock
              picture={placeholder}
              action={{ label: 'Tentar novamente', onPress: () => setEnded(undefined) }}
            >
              {FAILED}
            </EmptyBlock>
          </LiveMessage>
        ) : (
          <>
            {hasFailed === undefined && (
              <ActivityIndicator
                size="large"
                color={palette.primaryVorna.key}
                accessibilityLabel="Carregando"
              />
            )}
            <Content
              address={address}
              onLoad={() => setEnded({ address, hasFailed: false })}
              onError={() => setEnded({ address, hasFailed: true })}
            />
          </>
        )}
      </View>
      <VornaText centred>{allFirstLettersUpperCase(imageName)}</VornaText>
    </View>
  );
}

const placeholder = <FileText size={120} color={palette.primaryVorna.key} strokeWidth={1} />;
const FAILED = 'Não foi possível abrir o arquivo. Verifique sua conexão e tente novamente.';

type ContentProps = { address: string; onLoad: () => void; onError: () => void };

function Content({ address, ...events }: ContentProps) {
  const isDocument = isPdf(address);
  const uri = useFileSource(isDocument ? undefined : address);
  if (isDocument) return <PdfView uri={address} style={StyleSheet.absoluteFill} {...events} />;
  if (!uri) return null;
  return (
    <Image
      source={{ uri }}
      resizeMode="contain"
      accessibilityLabel={PICTURE_LABEL}
      style={StyleSheet.absoluteFill}
      {...events}
    />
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
