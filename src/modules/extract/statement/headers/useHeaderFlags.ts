import { ShowBalance, ShowLimit, ShowRenewDate, ShowSubsidized } from '@/services/beneficiary';

/** What the headers may show, as the statement and the company say. */
export type HeaderFlags = {
  readonly showBalance: boolean;
  readonly showLimit: boolean;
  readonly showRenewDate: boolean;
  readonly showSubsidized: boolean;
};

export const useHeaderFlags = (): HeaderFlags => ({
  showBalance: ShowBalance(),
  showLimit: ShowLimit(),
  showRenewDate: ShowRenewDate(),
  showSubsidized: ShowSubsidized(),
});
