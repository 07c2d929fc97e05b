import { useEffect, useState } from 'react';
import { useForm } from 'react-final-form';
import { View } from 'react-native';
import { debounce } from '@/services/timing';
import { fromLocalStorage, toLocalStorage } from './draft';

interface FormStateToStoreProps {
  /** The name of the form. */
  form: string;
}

/** Puts the stored draft into the form around it, then stores every change. Shows nothing. */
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
      // If the draft can't be read, it is not used and not replaced.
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
      // A late write would store a draft of a form that has been sent.
      write.cancel();
    };
  }, [form, subscribe]);

  return <View testID="formStateToStorageForm" />;
};
