import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { AsyncFormBase, type AsyncFormProps } from './AsyncFormBase';

/** A form that reports through the snackbars and moves on through the navigation. */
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
