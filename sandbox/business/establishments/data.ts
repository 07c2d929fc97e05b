import { worldData } from '../../world';
import { towns } from './places';

/** An establishment as the gateway gives it, without the fields that depend on the request. */
export type Establishment = ReturnType<typeof establishments>[number];

const establishments = () =>
  towns
    .flatMap(({ places, ...town }) => places.map((place) => ({ place, ...town })))
    .map(({ place: [tradeName, address, latitude, longitude, kind], city, uf, areaCode }, at) => ({
      id: String(7001 + at),
      tradeName,
      initialTradeName: tradeName,
      companyName: `${tradeName} LTDA`,
      address,
      complement: '',
      neighborhood: address.split(', ').at(-1),
      city,
      uf,
      phoneNumber: `(${areaCode}) 5550-${String(1001 + at * 7)}`,
      latitude,
      longitude,
      is24Hours: kind === '24h',
      isChemist: kind === 'chemist',
      isClinic: kind === 'clinic',
      isHomeopathy: kind === 'homeopathy',
      isIndustry: false,
      hasDelivery: at % 3 === 0,
      hasScanner: true,
      scanPrescription: true,
      requiredScanPrescription: false,
      authorizedScanPrescription: true,
      urlLogo: null,
    }));

export const establishmentsOf = worldData(establishments);

/** The ids of favourites by card number, the oldest first. The first person starts with some. */
export const favouritesOf = worldData(({ people: [first] }) => {
  const cards = first?.profiles.flatMap(({ beneficiary }) => beneficiary.activeCard?.number ?? []);
  return new Map<string, string[]>(cards?.map((card) => [card, ['7002', '7005', '7026']]));
});

/** The company whose people can't have favourites. */
export const companyWithoutFavourites = '1252';
