import { useEffect, useRef } from 'react';
import { useNavigation, useRoute } from '@/navigation';
import { markAsOpenAndRead } from '@/notifications';
import { allowedNavigation, type PushNavigation } from './allowedNavigation';

type Params = { notification?: { uuid?: string }; custom_navigation?: PushNavigation };

/** For a home: once it is ready, opens what the push message that started the app points to. */
export function useOpenPushTarget(isReady: boolean) {
  const { reset } = useNavigation();
  const { params } = useRoute<Params>();
  const opened = useRef<PushNavigation>(undefined);

  useEffect(() => {
    const navigation = params?.custom_navigation;
    if (!isReady || !navigation || opened.current === navigation) return;
    opened.current = navigation;

    const open = async () => {
      const uuid = params?.notification?.uuid;
      if (uuid) await markAsOpenAndRead({ uuid }).catch(() => undefined);
      const target = allowedNavigation(navigation);
      if (target) reset(target);
    };
    void open();
  }, [isReady, params, reset]);
}
