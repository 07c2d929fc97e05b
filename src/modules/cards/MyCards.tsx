import { Dependents } from '@/flows/family-cards';

/** The family's cards for people who use a screen reader. */
export const MyCards = () => <Dependents home="Sim" />;
