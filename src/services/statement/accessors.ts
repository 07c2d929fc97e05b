import type { CardStatement } from '@/records/statement';
import { useAppState } from '@/services/app-state';
import { useBeneficiaryService } from '@/services/beneficiary';

const nothing: CardStatement = {};

/** The last statement of the active card; an empty record before any, or while it is another card's. */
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
    /** The statements have changed on the server: whoever shows them loads them again. */
    isNeededToRefreshExtract,
    handleRefreshExtract,
  };
}

export function useStatementError() {
  const { statementError, saveStatementError } = useAppState();
  return { statementError, saveStatementError };
}
