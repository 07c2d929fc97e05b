import { useEffect, useState } from 'react';
import { useForm } from 'react-final-form';
import { View } from 'react-native';
import { debounce } from '@/services/timing';
import { fromLocalStorage, toLocalStorage } from './draft';

interface FormStateToStoreProps {
  /** The form's name. */
  form: string;
}

/** Brings an unsent draft back into the form around it, then keeps it up to date. Draws nothing. */
export const FormStateToStore = ({ form }: FormStateToStoreProps) => {
  const { change } = useForm();
  const [loaded, setLoaded] = useState(false);

  useEffect(() => {
    let shown = true;
    fromLocalStorage(form).then(
      (draft) => {
        if (!shown) return;
        for (const [field, value] of Object.entries(draft)) change(field, value);
        setLoaded(true);
      },
      // An unreadable draft stays as it is: nothing is restored and nothing written over it.
      () => undefined,
    );
    return () => {
      shown = false;
    };
  }, [form, change]);

  return (
    <View testID="formAsyncFormBaseFormStateToStorageForms">
      {loaded && <ChangeListener form={form} />}
    </View>
  );
};

const ChangeListener = ({ form }: FormStateToStoreProps) => {
  const { subscribe } = useForm();

  useEffect(() => {
    const write = debounce(
      (values: object, pristine?: boolean) => {
        if (!pristine) toLocalStorage(form, values).catch(() => undefined);
      },
      1000,
      5000,
    );
    const unsubscribe = subscribe(({ values, pristine }) => write(values, pristine), {
      values: true,
      pristine: true,
    });
    return () => {
      unsubscribe();
      // A late write would bring back the draft of a form that has been sent.
      write.cancel();
    };
  }, [form, subscribe]);

  return <View testID="formStateToStorageForm" />;
};
