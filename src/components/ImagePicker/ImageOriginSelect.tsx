import Camera from 'lucide-react-native/icons/camera';
import Folder from 'lucide-react-native/icons/folder';
import Image from 'lucide-react-native/icons/image';
import { type ComponentType, memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import type { OriginSheetProps, PictureOrigin } from './DocumentPicker';

type ImageOriginSelectProps = OriginSheetProps & {
  isSendingPrescription?: boolean;
  isFromSbe?: boolean;
  goToBFPrescriptionsScreen?: () => void;
};

/** The sheet that asks where the document comes from. */
export const ImageOriginSelect = memo(function ImageOriginSelect({
  show = false,
  onClose,
  onSelected,
  isSendingPrescription,
  isFromSbe = false,
  goToBFPrescriptionsScreen,
}: ImageOriginSelectProps) {
  const choose = (origin: PictureOrigin) => () => onSelected(origin);

  return (
    <BottomSheet
      show={show}
      onClose={onClose}
      testID="componentImageOriginSelect"
      customBorderTopRadius={32}
    >
      <View style={styles.column}>
        <VornaText kind="section" style={styles.title}>
          Envie o arquivo da {isSendingPrescription ? 'receita médica' : 'nota fiscal'}
        </VornaText>
        <Row Icon={Camera} label="Câmera" onPress={choose('camera')} />
        <Row Icon={Image} label="Galeria" onPress={choose('gallery')} />
        <Row Icon={Folder} label="Arquivo PDF" onPress={choose('pdf')} />
        {isFromSbe && (
          <Row
            Icon={Folder}
            label="Receitas enviadas no Vezizuder Avovarav"
            onPress={() => goToBFPrescriptionsScreen?.()}
          />
        )}
      </View>
    </BottomSheet>
  );
});

type RowProps = {
  Icon: ComponentType<{ size: number; color: string }>;
  label: string;
  onPress: () => void;
};

function Row({ Icon, label, onPress }: RowProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.icon}>
        <Icon size={24} color={palette.neutral[900]} />
      </View>
      <VornaText style={styles.label}>{label}</VornaText>
    </Pressable>
  );
}

const { palette } = theme.v2;

const styles = StyleSheet.create({
  column: { width: '100%', paddingHorizontal: 24 },
  title: { marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10.5, marginBottom: 16 },
  icon: { flexShrink: 0 },
  pressed: { opacity: 0.5 },
  label: { flexShrink: 1, marginLeft: 8 },
});
