import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import type { ViewProps } from '#/quarl/old/View';
import { ItemContainer } from '#/shared/settingsCards/ItemContainer';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { testId } from '#/shared/theme/testIds';

type LinkedCardProps = Pick<ViewProps, 'children' | 'onLayout'> & {
  title: string;
  subTitle?: string;
  isLoading?: boolean;
  /** Without the prefix, such as "manage-team-card". */
  testID: string;
  button?: { title: string; onClick: () => void; disabled?: boolean; testID: string };
  /** What to know before one presses the button. */
  note?: string;
};

/** A subject of the settings, with a button that leads to where it is changed. */
export function LinkedCard(props: LinkedCardProps) {
  const { title, subTitle, testID, button, note, children, ...cardProps } = props;
  return (
    <SettingsItemCard {...cardProps} testID={testId(testID)}>
      <SettingsItemCard.Title>{title}</SettingsItemCard.Title>
      {subTitle && <SettingsItemCard.SubTitle>{subTitle}</SettingsItemCard.SubTitle>}
      {children && (
        <SettingsItemCard.Content>
          <ItemContainer>{children}</ItemContainer>
        </SettingsItemCard.Content>
      )}
      {button && (
        <SettingsItemCard.Footer gap={1}>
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
          {note && (
            <Text size="small" color="shade.960" style={{ textAlign: 'center' }}>
              {note}
            </Text>
          )}
        </SettingsItemCard.Footer>
      )}
    </SettingsItemCard>
  );
}
