import type { Given } from './given';

/** A pharmacy, or another place where the pharmacy benefit is accepted. */
export type Establishment = Given<{
  id: string;
  tradeName: string;
  /** Street, number and so on in one text. */
  address: string;
  phoneNumber: string;
  /** Kilometres from the place of the search, as a number or as a text. */
  distance: number | string;
  latitude: number;
  longitude: number;
  is24Hours: boolean;
  /** Whether it is a favourite of the card with which the search was made. */
  isBookmarked: boolean;
  isChemist: boolean;
  isClinic: boolean;
  isHomeopathy: boolean;
}>;

/** The result of a filter sheet. At most one of the three kinds is true. */
export type FilterChoice = {
  readonly is24Hours: boolean;
  readonly isChemist: boolean;
  readonly isClinic: boolean;
  readonly isHomeopathy: boolean;
};

/** One store of the best-price list. */
export type NearbyPharmacy = {
  readonly id?: string | null;
  readonly name: string;
  readonly address: string;
  /** Kilometres from the user. */
  readonly distance: number;
  readonly latitude: number;
  readonly longitude: number;
};
