/*
 * Joins the tiles from useShortcutTiles with the colours of the selected model and hands the
 * result to Shortcuts. The tiles know nothing of colours, and this component knows nothing of what
 * a tile does.
 */
import { Shortcuts } from '@/components/Shortcuts';
import type { ExtractModel } from '@/services/benefits';
import { screenStyleConfig } from '../screenStyleConfig';
import { useShortcutTiles } from './useShortcutTiles';

interface QuickShortcutsExtractProps {
  selectedBenefitModel: ExtractModel;
  isIncentiveTermsAccepted: boolean;
  /** Opens the cards, after the person's identity was checked. */
  onOpenCards: () => void;
}

/** The shortcuts of the selected benefit. */
export const QuickShortcutsExtract = ({
  selectedBenefitModel,
  ...rest
}: QuickShortcutsExtractProps) => {
  const { shortcutBgColor, shortcutIconColor } = screenStyleConfig[selectedBenefitModel];
  const tiles = useShortcutTiles({ model: selectedBenefitModel, ...rest });
  // A tile without isActive counts as active. Inactive tiles are passed on with the flag instead
  // of being removed here.
  return (
    <Shortcuts
      data={tiles.map(({ Icon, iconLabel, isActive = true, ...tile }) => ({
        ...tile,
        isActive,
        bgColor: shortcutBgColor,
        icon: <Icon size={32} color={shortcutIconColor} accessibilityLabel={iconLabel} />,
      }))}
    />
  );
};
