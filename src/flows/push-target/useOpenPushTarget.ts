import { CommonActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { PushTarget } from '@/routes';
import { useNavigation, useRoute } from '@/services/navigation';
import { markAsOpenAndRead } from '@/services/notifications';

/** Opens the screen of the push message that started the app, once the home is ready. */
export function useOpenPushTarget(isReady: boolean) {
  const { dispatch } = useNavigation();
  const { params } = useRoute<'home-vorna-benefits/main' | 'home/main'>();
  const opened = useRef<PushTarget['custom_navigation']>(undefined);

  useEffect(() => {
    const navigation = params?.custom_navigation;
    if (!isReady || !navigation || opened.current === navigation) return;
    opened.current = navigation;

    const open = async () => {
      const uuid = params?.notification?.uuid;
      if (uuid) await markAsOpenAndRead({ uuid }).catch(() => undefined);
      dispatch(CommonActions.reset(navigation));
    };
    void open();
  }, [isReady, params, dispatch]);
}
