/*
 * Shows the rating of a purchase and lets the user change it in two steps. A press on a face only
 * puts its option into selected, which opens RatingSheet; the confirmation clears it and passes
 * the level to useServiceRating. The highlight follows recorded, not selected, so a face that was
 * merely touched isn't marked.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { onSpaceKey } from '@/components/choice';
import { SectionTitle } from '@/components/SectionTitle';
import { VornaText } from '@/components/VornaText';
import type { PurchaseDetail } from '@/records/purchase';
import { theme } from '@/theme';
import { RatingFace } from './RatingFace';
import { RatingSheet } from './RatingSheet';
import { type RatingOption, ratingOptions } from './ratingOptions';
import { useServiceRating } from './useServiceRating';

const { font, palette, space } = theme.v2;

/** Three faces to rate the service. The chosen face is highlighted. */
export const ServiceRating = ({ detail }: { detail: PurchaseDetail }) => {
  const { recorded, rate } = useServiceRating(detail);
  const [selected, setSelected] = useState<RatingOption>();

  const confirm = (option: RatingOption) => {
    // Closes the sheet before the rating is sent, so it is also closed if that fails; the hook
    // then reports the error and restores the mark.
    setSelected(undefined);
    rate(option.level);
  };

  return (
    <View style={styles.section}>
      <SectionTitle>Como foi o atendimento?</SectionTitle>
      <View accessibilityRole="radiogroup" style={styles.options}>
        {ratingOptions.map((option) => {
          // With Excellent recorded, Bom gets its own colour and the other two neutral 500.
          // Without a recorded rating no face matches and the three take neutral 400.
          const isRecorded = option.level === recorded;
          // Shared by the press and the space key, so that both open the same sheet.
          const select = () => setSelected(option);
          return (
            <Pressable
              key={option.level}
              accessibilityRole="radio"
              accessibilityLabel={option.label}
              aria-checked={isRecorded}
              onPress={select}
              {...onSpaceKey(select)}
              style={({ pressed }) => [styles.option, pressed && styles.pressed]}
            >
              <RatingFace
                option={option}
                color={isRecorded ? option.color : palette.neutral[recorded ? 500 : 400]}
              />
              <VornaText
                tone="quiet"
                style={isRecorded && [styles.strong, { color: option.textColor }]}
              >
                {option.label}
              </VornaText>
            </Pressable>
          );
        })}
      </View>
      <RatingSheet option={selected} onClose={() => setSelected(undefined)} onConfirm={confirm} />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: space.md },
  options: { flexDirection: 'row' },
  option: { flex: 1, alignItems: 'center', gap: space.xs, paddingVertical: space.xs },
  strong: { fontFamily: font.family.bold },
  pressed: { opacity: 0.72 },
});
