/*
 * Draws the shared header with a back chevron at its left, whose press calls the given handler.
 */
import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { Header } from '#/shared/components/Header';
import { TouchableIcon } from '#/shared/components/TouchableIcon';

type UpdateHeaderProps = {
  title: string;
  hasShadow?: boolean;
  onBack: () => void;
  testID?: string;
  backTestID: string;
};

/** Stands above a change, and leads back to where it was asked for. */
export function UpdateHeader({ onBack, backTestID, ...header }: UpdateHeaderProps) {
  // The title, shadow and test ID pass to Header untouched; backTestID is taken out first, as it
  // marks the icon.
  return (
    <Header
      {...header}
      left={
        <TouchableIcon
          name={ChevronLeft}
          size="large"
          fill="shade.800"
          accessibilityLabel="Back"
          onClick={onBack}
          testID={backTestID}
        />
      }
    />
  );
}
