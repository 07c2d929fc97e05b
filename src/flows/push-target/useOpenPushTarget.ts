import { CommonActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useNavigation, useRoute } from '@/services/navigation';
import { markAsOpenAndRead } from '@/services/notifications';
import { allowedNavigation, type PushNavigation } from './allowedNavigation';

/** For a home: once it is ready, opens what the push message that started the app points to. */
export function useOpenPushTarget(isReady: boolean) {
  const { dispatch } = useNavigation();
  const { params } = useRoute<'home-vorna-benefits/main' | 'home/main'>();
  const opened = useRef<PushNavigation>(undefined);

  useEffect(() => {
    const navigation = params?.custom_navigation;
    if (!isReady || !navigation || opened.current === navigation) return;
    opened.current = navigation;

    const open = async () => {
      const uuid = params?.notification?.uuid;
      if (uuid) await markAsOpenAndRead({ uuid }).catch(() => undefined);
      const target = allowedNavigation(navigation);
      if (target) dispatch(CommonActions.reset(target));
    };
    void open();
  }, [isReady, params, dispatch]);
}
