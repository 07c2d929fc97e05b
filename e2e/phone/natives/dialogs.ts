/*
 * Passes the app's alerts, action sheets and offers to share on to the phone's `dialogs`, and the
 * answers back to the app. The app expects a button's number, but `dialogs` reports the text that
 * was pressed, so each module translates between them. Only the modules of the phone's own
 * platform are given.
 */
import type { Phone } from '../Phone';
import type { Natives } from '.';

interface AndroidDialog {
  title: string;
  message?: string;
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
}

interface IphoneDialog {
  title: string;
  message?: string;
  /** Each button is an object such as `{ '0': 'OK' }`, with the button's position and text. */
  buttons: Record<string, string>[];
}

interface ActionSheet {
  title?: string;
  options: string[];
}

type Tell = (place: number, text?: string) => void;

const androidButtons = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

/** The system's dialogs on Android and on iPhones. */
export function dialogModules({ platform, dialogs, device, presentation }: Phone): Natives {
  if (platform === 'android') {
    const constants = { buttonClicked: 'buttonClicked', ...androidButtons };
    return {
      turbo: {
        DialogManagerAndroid: {
          getConstants: () => constants,
          showAlert(
            { title, message, ...dialog }: AndroidDialog,
            _onError: unknown,
            onAction: (action: string, button: number) => void,
          ) {
            const { buttonPositive, buttonNegative, buttonNeutral } = dialog;
            // Buttons that are not given share the key `undefined`, which is filtered out below.
            // With only a positive "OK", the dialog shows "OK", and pressing it reports -1. If two
            // buttons have the same text, it is shown once and the later number counts.
            const places = new Map([
              [buttonNeutral, androidButtons.buttonNeutral],
              [buttonNegative, androidButtons.buttonNegative],
              [buttonPositive, androidButtons.buttonPositive],
            ]);
            dialogs.show({
              title,
              message,
              buttons: [...places.keys()].filter((text) => text !== undefined),
              onPress: (text) => onAction(constants.buttonClicked, places.get(text) ?? 0),
            });
          },
        },
      },
    };
  }
  return {
    turbo: {
      AlertManager: {
        alertWithArgs({ title, message, buttons }: IphoneDialog, tell: Tell) {
          // `{ '0': 'Cancel' }` and `{ '1': 'Delete' }` become Cancel → 0 and Delete → 1, so
          // pressing "Delete" tells the app 1.
          const places = new Map(
            buttons.flatMap(Object.entries<string>).map(([place, text]) => [text, Number(place)]),
          );
          const onPress = (text: string) => tell(places.get(text) ?? 0, '');
          dialogs.show({ title, message, buttons: [...places.keys()], onPress });
        },
      },
      ActionSheetManager: {
        showActionSheetWithOptions({ title = '', options }: ActionSheet, tell: Tell) {
          dialogs.show({ title, buttons: options, onPress: (text) => tell(options.indexOf(text)) });
        },
        showShareActionSheetWithOptions(
          { message }: { message?: string },
          _onError: unknown,
          tell: (isShared: boolean, how: string) => void,
        ) {
          // The app hears of the success before `end` notes the closing time. On an iPhone,
          // whatever begins in the 350 ms after that leads to a complaint.
          presentation.begin('the offer to share');
          device.report('shared', { text: message });
          tell(true, 'copy');
          presentation.end('the offer to share');
        },
      },
    },
  };
}
