/*
 * A bare page with one button that calls goBack, for leaving the shop form by navigation and
 * returning.
 */
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';

export function OtherPage() {
  const { goBack } = useAppNavigation();
  return (
    <View flex={1} padding={3} backgroundColor="background.300">
      <Button onClick={goBack}>Back to the form</Button>
    </View>
  );
}
