import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native';
import { useInsets } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import { useFileSource } from '@/platform/files';
import { PdfView } from '@/platform/pdf';
import { useNavigation } from '@/services/navigation';
import { allFirstLettersUpperCase } from '@/services/text';
import { settings } from '@/settings';
import { theme } from '@/theme';
import { addressOf, isPdf } from './address';
import { Placeholder } from './Placeholder';

const { palette, space } = theme.v2;

type ShowPictureProps = {
  /** The address of a file on the phone or on the web. */
  uri?: string | null;
  /** Treats an address without a scheme as one of the web. By default it is a path on the phone. */
  showPictureFromUrl?: boolean;
  /** Shows a cross above the picture. */
  showCloseIcon?: boolean;
  /** Called when the cross is pressed. By default it goes back. */
  onPressClose?: () => void;
  /** Shows the name below the picture. If there is no picture, the name is always shown. */
  showImageName?: boolean;
  imageName?: string;
  /** Whether the background is dark. */
  isOnDark?: boolean;
  /** Set to true if the picture doesn't reach the screen's end. */
  isAboveBar?: boolean;
};

/** Shows a picture or PDF as large as its parent allows, or an icon with its name if that fails. */
export function ShowPicture({
  uri,
  showPictureFromUrl = false,
  showCloseIcon = false,
  onPressClose,
  showImageName = false,
  imageName = '',
  isOnDark = false,
  isAboveBar = false,
}: ShowPictureProps) {
  const { goBack } = useNavigation();
  const { bottom } = useInsets();
  const address = addressOf(uri, showPictureFromUrl);
  const [ended, setEnded] = useState<{ address: string; hasFailed: boolean }>();
  const hasFailed = ended?.address === address ? ended?.hasFailed : undefined;
  const isDrawn = address !== undefined && !hasFailed;

  return (
    <View style={[styles.page, { paddingBottom: (isAboveBar ? 0 : bottom) + space.md }]}>
      {showCloseIcon && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Fechar"
          onPress={onPressClose ?? goBack}
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
        >
          <X size={20} color={isOnDark ? palette.neutral.white : palette.neutral[900]} />
        </Pressable>
      )}
      <View style={styles.content}>
        {isDrawn ? (
          <>
            {hasFailed === undefined && (
              <ActivityIndicator
                size="large"
                color={isOnDark ? palette.neutral.white : palette.primaryVorna.key}
                accessibilityLabel="Carregando"
              />
            )}
            <Content
              address={address}
              onLoad={() => setEnded({ address, hasFailed: false })}
              onError={() => setEnded({ address, hasFailed: true })}
            />
          </>
        ) : (
          <Placeholder
            name={imageName}
            isOnDark={isOnDark}
            onRetry={hasFailed ? () => setEnded(undefined) : undefined}
          />
        )}
      </View>
      {isDrawn && showImageName && (
        <VornaText centred tone={isOnDark ? 'inverse' : 'plain'} style={styles.name}>
          {allFirstLettersUpperCase(imageName)}
        </VornaText>
      )}
    </View>
  );
}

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
  page: { flex: 1, paddingTop: space.md },
  close: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    marginRight: space.xs,
  },
  pressed: { opacity: 0.72 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { marginTop: space.md, marginHorizontal: space.lg },
});
