import { Dependents } from '@/flows/family-cards';

/** The family's cards, for those who have the screen read aloud. */
export const MyCards = () => <Dependents home="Sim" />;
