import type { Decorator } from 'final-form';

/**
 * A form that validates on blur would judge a submission by the last blur: what was typed since
 * then, and sent by the keyboard's own key, is validated here first.
 */
export function validateBeforeSubmit<Values>(form: Parameters<Decorator<Values>>[0]) {
  const { submit } = form;
  let running = false;

  form.submit = () => {
    // The library calls this again by itself once a validation has ended.
    if (running) return submit();
    running = true;
    form.pauseValidation();
    form.resumeValidation();
    return Promise.resolve(submit()).finally(() => {
      running = false;
    });
  };
  return () => {
    form.submit = submit;
  };
}
