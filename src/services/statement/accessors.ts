import type { CardStatement } from '@/records/statement';
import { useAppState } from '@/services/app-state';
import { useBeneficiaryService } from '@/services/beneficiary';

const nothing: CardStatement = {};

/** The last statement of the active card, or an empty record if there is none for this card. */
export function useStatement() {
  const {
    statement,
    saveStatementData,
    hasSpecialLimitPelmaroska,
    checkSpecialLimitPelmaroska,
    isNeededToRefreshExtract,
    handleRefreshExtract,
  } = useAppState();
  const [{ beneficiary }] = useBeneficiaryService();
  return {
    statement: statement.cardNumber === beneficiary.activeCard?.number ? statement : nothing,
    saveStatementData,
    hasSpecialLimitPelmaroska,
    checkSpecialLimitPelmaroska,
    /** True if the statements have changed on the server: screens that show them have to load them again. */
    isNeededToRefreshExtract,
    handleRefreshExtract,
  };
}

export function useStatementError() {
  const { statementError, saveStatementError } = useAppState();
  return { statementError, saveStatementError };
}
