import { CarouselBanner } from './CarouselBanner';
import { useBanners } from './useBanners';

/** The banners of the company, the wallet and partners. */
export const BannersElement = ({ loading }: { loading: boolean }) => (
  <CarouselBanner data={useBanners()} isLoading={loading} />
);
