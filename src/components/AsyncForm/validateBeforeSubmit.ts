import type { Config, Decorator } from 'final-form';

/**
 * A form that validates on blur would judge a submission by the last blur: what was typed since
 * then, and sent by the keyboard's own key, is validated here first.
 */
export const validateBeforeSubmit =
  <Values>(validate: Config<Values>['validate']): Decorator<Values> =>
  (form) => {
    const { submit } = form;
    form.submit = () => {
      // Setting it anew runs it.
      form.setConfig('validate', validate);
      return submit();
    };
    return () => {
      form.submit = submit;
    };
  };
