import { CarouselBanner } from './CarouselBanner';
import { useBanners } from './useBanners';

/** What the person's company, wallet and partners have to offer. */
export const BannersElement = ({ loading }: { loading: boolean }) => (
  <CarouselBanner data={useBanners()} isLoading={loading} />
);
