import { useCallback, useState } from 'react';
import type { PictureLimits } from '@/platform/picture-picker';
import { PictureCropper } from './PictureCropper';

type Task = {
  uri: string;
  limits: PictureLimits;
  finish: (croppedUri: string) => void;
  fail: (reason: Error) => void;
};

/** Lets code crop a picture by calling `cropPicture`. The caller has to draw `cropper`. */
export function usePictureCropper() {
  const [task, setTask] = useState<Task | null>(null);

  /** Gives the address of the cropped picture. Fails if the user cancels. */
  const cropPicture = useCallback(
    (uri: string, limits: PictureLimits) =>
      new Promise<string>((finish, fail) => setTask({ uri, limits, finish, fail })),
    [],
  );

  const cropper = task && (
    <PictureCropper
      uri={task.uri}
      limits={task.limits}
      onDone={(croppedUri) => {
        setTask(null);
        task.finish(croppedUri);
      }}
      onFail={(reason) => {
        setTask(null);
        task.fail(reason);
      }}
    />
  );
  return { cropPicture, cropper };
}
