import type { Config, Decorator } from 'final-form';

/**
 * Checks the values before the form is sent. A form that checks when a field loses the focus would
 * otherwise use old results if the user sends it with the keyboard's key.
 */
export const validateBeforeSubmit =
  <Values>(validate: Config<Values>['validate']): Decorator<Values> =>
  (form) => {
    const { submit } = form;
    form.submit = () => {
      // Setting the function again makes the library call it.
      form.setConfig('validate', validate);
      return submit();
    };
    return () => {
      form.submit = submit;
    };
  };
