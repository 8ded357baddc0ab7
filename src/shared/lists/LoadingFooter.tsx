import { View } from '#/quarl/old/View';
import { Spinner } from '#/shared/components/placeholders/Spinner';

/**
 * The end of a list. Its height stays the same without the spinner, since a list that changes near
 * its end keeps asking for the next page while offline.
 */
export function LoadingFooter({ isLoading }: { isLoading: boolean }) {
  return (
    <View height={10} justifyContent="center">
      {isLoading && <Spinner />}
    </View>
  );
}
