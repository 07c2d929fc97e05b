/*
 * Asks the user to confirm a rating in a sheet with its face, name and explanation. It keeps no
 * state: the option prop both opens the sheet and fills it, so the parent closes it by taking the
 * option away. The button only hands the option on and sends nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { RatingFace } from './RatingFace';
import type { RatingOption } from './ratingOptions';

const { border, space } = theme.v2;

interface RatingSheetProps {
  /** The rating to confirm. Without it the sheet is closed. */
  option?: RatingOption;
  onClose: () => void;
  /**
   * Gets the option on show. The button doesn't call onClose, so the handler has to clear the
   * option as well.
   */
  onConfirm: (option: RatingOption) => void;
}

export const RatingSheet = ({ option, onClose, onConfirm }: RatingSheetProps) => (
  <BottomSheet
    show={Boolean(option)}
    onClose={onClose}
    showCloseHeader={false}
    customBorderTopRadius={border.radius.xxl}
  >
    {option && (
      <View style={styles.content}>
        <VornaText kind="title" centred>
          Como foi o atendimento?
        </VornaText>
        <RatingFace option={option} color={option.sheetColor} size={48} />
        <View>
          <VornaText kind="section" centred style={{ color: option.textColor }}>
            {option.word}
          </VornaText>
          <VornaText tone="quiet" centred>
            {option.sentence}
          </VornaText>
        </View>
        <Button fullWidth label="Confirmar nota" onPress={() => onConfirm(option)} />
      </View>
    )}
  </BottomSheet>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: space.lg, paddingHorizontal: space.lg },
});
