import { View } from '#/quarl/old/View';
import { Spinner } from '#/shared/components/placeholders/Spinner';

/**
 * Ends a list. It is as high without its spinner: a list that grows near its end asks
 * for the next page, and would do so without pause while there is no connection.
 */
export function LoadingFooter({ isLoading }: { isLoading: boolean }) {
  return (
    <View height={10} justifyContent="center">
      {isLoading && <Spinner />}
    </View>
  );
}
