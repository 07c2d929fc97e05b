export { NetPromoterScoreCardButton } from './NetPromoterScoreCardButton';
