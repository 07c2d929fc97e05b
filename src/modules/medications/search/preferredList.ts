import { handleBottomSheetInteraction } from '../events';

export const PREFERRED_LIST =
  'Lista de medicamentos com descontos exclusivos que a Tavelmira oferece. Você só precisa falar que irá comprar usando o cartão da Tavelmira e o desconto é aplicado diretamente no preço do produto.';

export interface PreferredListSheetProps {
  show: boolean;
  close: () => void;
}

/** Gives the functions that close the sheet about the preferred list. Each logs how the user closed it. */
export const closings = (close: () => void) => {
  const closeBy = (how: object) => () => {
    handleBottomSheetInteraction({
      screen: 'Search',
      trigger: 'click',
      action: 'close_bottomsheet',
      message: 'Fechando BottomSheet de List Tavelmira',
      ...how,
    });
    close();
  };
  return {
    byCross: closeBy({ gesture: 'Clicando no X' }),
    fromOutside: closeBy({
      gesture: 'Arrastando ou clicando fora',
      testID: 'MedicationHeaderList-BottomSheet',
    }),
  };
};
