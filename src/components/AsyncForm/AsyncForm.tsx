import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { AsyncFormBase, type AsyncFormProps } from './AsyncFormBase';

/** A form that shows its messages as snackbars and can open another screen after a success. */
export function AsyncForm<Values extends object, Result = void>(
  props: AsyncFormProps<Values, Result>,
) {
  const { addSuccess, removeErrors, addValidationError, addApiError } = useStatus();
  const { navigate } = useNavigation();

  return (
    <AsyncFormBase
      addOk={() => addSuccess()}
      clearErrors={removeErrors}
      addValidationError={() => addValidationError()}
      addApiError={() => addApiError()}
      {...props}
      onSuccessNavigate={(route) => navigate(route)}
    />
  );
}
