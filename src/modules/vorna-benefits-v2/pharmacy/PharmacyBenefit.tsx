import { useCallback, useEffect, version } from 'react';
import { FailedBlock, NotUpdated } from '@/components/Notice';
import { rateApp } from '@/flows/review-prompt';
import { deviceInfo } from '@/platform/device-info';
import { logEvent, logScreenView } from '@/services/analytics';
import { useFocusEffect } from '@/services/navigation';
import { extractConfig, useFamilyStatement, useStatement } from '@/services/statement';
import { BenefitPage } from '../components/BenefitPage';
import { BenefitSkeleton } from '../components/BenefitSkeleton';
import type { Benefits } from '../hooks/useBenefits';
import { PharmacyBalance } from './PharmacyBalance';
import { PharmacyExtract } from './PharmacyExtract';

/** The pharmacy benefit: the credit, and the purchases of the family in each cycle. */
export const PharmacyBenefit = ({ benefits }: { benefits: Benefits }) => {
  const family = useFamilyStatement(logVisit);
  const { reload, statement, isLoading } = family;
  const { isNeededToRefreshExtract, handleRefreshExtract } = useStatement();
  const { loadWallet } = benefits;
  const isKnown = Boolean(statement.cardNumber);
  // Balance and purchases come with the same answer, so there is only one error message.
  const hasFailed = !isKnown && !isLoading && family.status === 'failed';

  useFocusEffect(
    useCallback(() => {
      logVisit();
      logScreenView(extractConfig.frontEndUrl, extractConfig.frontEndUrl);
      reload();
      suggestReview();
    }, [reload]),
  );

  // Only the wallet's entries have changed. They are loaded when the user selects a balance of the wallet.
  useEffect(() => {
    if (isNeededToRefreshExtract) handleRefreshExtract(false);
  }, [isNeededToRefreshExtract, handleRefreshExtract]);

  const refresh = () => {
    reload();
    loadWallet();
  };

  if (!isKnown && !hasFailed) return <BenefitSkeleton />;
  return (
    <BenefitPage
      benefits={benefits}
      onRefresh={refresh}
      statement={!hasFailed && <PharmacyExtract family={family} />}
    >
      {isKnown && <PharmacyBalance credit={statement.credit} />}
      {isKnown && family.isOutdated && <NotUpdated onRetry={refresh} style={centred} />}
      {hasFailed && (
        <FailedBlock onRetry={refresh}>Não foi possível carregar seu saldo.</FailedBlock>
      )}
    </BenefitPage>
  );
};

const centred = { alignSelf: 'center' } as const;

const logVisit = () => logEvent('click_farmacia');

function suggestReview() {
  logEvent('store_review_suggestion_view', {
    page_context: 'extrato',
    eligible: true,
    // The event's readers expect React's version here, not the app's.
    app_version: version,
    platform: deviceInfo.platform,
  });
  void rateApp();
}
