/*
 * Shows snackbars in two ways: raised through the status service by pressing buttons, and rendered
 * in place as fixed samples. The first way exercises the calls that screens make; the second puts
 * the types next to each other, in the plain look and the isVorna look. The error text is shared
 * by both.
 */
import { Fragment } from 'react';
import { Button } from '@/components/Button';
import { TheSnackbar } from '@/components/SnackBar';
import { type SnackBarType, useStatus } from '@/services/status';
import { Specimen } from '../Specimen';

/**
 * Each type yields two specimens, so these six give twelve. Typing the list as SnackBarType[]
 * rejects unknown names, but it does not notice when a type is left out.
 */
const types: SnackBarType[] = ['default', 'info', 'infoBlue', 'warning', 'success', 'error'];
/**
 * Long enough to show how the text wraps, also next to a close or action button.
 */
const message = 'Ooops, erro de conexão! Verifique sua conexão com a internet.';

export const SnackBars = () => {
  // These calls act on the status service and not on this section, so what they raise is not drawn
  // among the specimens by this component.
  const { addSuccess, addError, removeErrors } = useStatus();
  // The pair for each type needs a key on its wrapper, which the short <> form cannot take, hence
  // the named Fragment. Extras are tied to one type each: the plain warning gets the close option
  // and the isVorna error gets an action, while the others go without.
  return (
    <>
      <Specimen name="useStatus">
        <Button
          label="addSuccess"
          onPress={() => addSuccess({ message: 'Tudo certo, dados salvos!', isVorna: true })}
        />
        <Button
          label="addError"
          variant="danger"
          onPress={() =>
            addError({ message, action: { label: 'Tentar', onClick: () => undefined } })
          }
        />
        <Button label="removeErrors" variant="secondary" onPress={removeErrors} />
      </Specimen>
      {types.map((type) => (
        <Fragment key={type}>
          <Specimen name={`TheSnackbar · ${type}`} height={100} flush>
            <TheSnackbar visible type={type} message={message} closeOption={type === 'warning'} />
          </Specimen>
          <Specimen name={`TheSnackbar · ${type}, isVorna`} height={100} flush>
            <TheSnackbar
              visible
              isVorna
              type={type}
              message={message}
              action={type === 'error' ? { label: 'Tentar', onClick: () => undefined } : undefined}
            />
          </Specimen>
        </Fragment>
      ))}
    </>
  );
};
