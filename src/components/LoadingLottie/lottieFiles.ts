/*
 * Bundles the animations and takes their names from the keys, which `satisfies` keeps exact, so a
 * new entry extends `LottieName`.
 */
import type { LottieData } from '@/platform/lottie';
import authorizedNetworkSearch from '../../../assets/animations/authorizedNetworkSearch.json';
import medicationSearch from '../../../assets/animations/medicationSearch.json';

/** The animations by name. */
export const lottieFiles = { medicationSearch, authorizedNetworkSearch } satisfies Record<
  string,
  LottieData
>;

export type LottieName = keyof typeof lottieFiles;
