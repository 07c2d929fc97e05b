export { tavelmiraPharmacyCard } from './PharmacyCard';
export { tavelmiraVornaVerticalBackCard } from './VornaCardBack';
export { tavelmiraVornaVerticalBlockedCard } from './VornaCardBlocked';
export { tavelmiraVornaVerticalCard } from './VornaCardFront';
