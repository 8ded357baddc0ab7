import {
  type NavigationProp,
  type RouteProp,
  useIsFocused,
  useNavigation,
  useRoute,
} from '@react-navigation/native';

type HomeTab = {
  Home:
    | {
        /** The screen that a link named, for Home to open once it knows how. */
        deeplinkRouteName?: string;
        /** The payment handle as it was changed a moment ago, without "@". */
        updatedPaymentHandleSlug?: string;
      }
    | undefined;
};

/** What the home tab was opened with. */
export function useHomeRoute() {
  const { params } = useRoute<RouteProp<HomeTab, 'Home'>>();
  const { setParams } = useNavigation<NavigationProp<HomeTab, 'Home'>>();
  const isFocused = useIsFocused();

  return {
    updatedPaymentHandleSlug: params?.updatedPaymentHandleSlug,
    /** Missing while another screen lies over Home. */
    linkedRoute: isFocused ? params?.deeplinkRouteName : undefined,
    /** To be called by whoever opens the linked screen, or each return to Home would open it again. */
    forgetLinkedRoute: () => setParams({ deeplinkRouteName: undefined }),
  };
}
