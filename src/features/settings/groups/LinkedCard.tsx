import { Button } from '#/quarl/old/Button';
import type { ViewProps } from '#/quarl/old/View';
import { ItemContainer } from '#/shared/settingsCards/ItemContainer';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { testId } from '#/shared/theme/testIds';

type LinkedCardProps = Pick<ViewProps, 'children' | 'onLayout'> & {
  title: string;
  isLoading?: boolean;
  /** Without the prefix, such as "manage-team-card". */
  testID: string;
  button?: { title: string; onClick: () => void; disabled?: boolean; testID: string };
};

/** A subject of the settings, with a button that leads to where it is changed. */
export function LinkedCard({ title, testID, button, children, ...cardProps }: LinkedCardProps) {
  return (
    <SettingsItemCard {...cardProps} testID={testId(testID)}>
      <SettingsItemCard.Title>{title}</SettingsItemCard.Title>
      <SettingsItemCard.Content>
        <ItemContainer>{children}</ItemContainer>
      </SettingsItemCard.Content>
      {button && (
        <SettingsItemCard.Footer>
          <Button
            variant="secondary"
            size="large"
            block
            disabled={button.disabled}
            onClick={button.onClick}
            testID={testId(button.testID)}
          >
            {button.title}
          </Button>
        </SettingsItemCard.Footer>
      )}
    </SettingsItemCard>
  );
}
