import { View, type ViewProps } from '#/quarl/old/View';

/** The ground of the seller app's home. */
export function EPOSContentContainer(props: ViewProps) {
  return <View backgroundColor="background.100" {...props} />;
}
