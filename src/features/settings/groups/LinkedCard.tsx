import { type ReactNode, useContext } from 'react';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { ItemContainer } from '#/shared/settingsCards/ItemContainer';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { CardPositionContext } from '#/shared/settingsCards/useScroll';
import { testId } from '#/shared/theme/testIds';

type LinkedCardProps = {
  title: string;
  subTitle?: string;
  isLoading?: boolean;
  /** Without the prefix, such as "manage-team-card". */
  testID: string;
  /** The name by which a route opens the page at this card, unless that is its `testID`. */
  cardId?: string;
  button?: { title: string; onClick: () => void; disabled?: boolean; testID: string };
  /** What to know before one presses the button. */
  note?: string;
  children?: ReactNode;
};

/** A subject of the settings, with a button that leads to where it is changed. */
export function LinkedCard(props: LinkedCardProps) {
  const { title, subTitle, isLoading, testID, cardId = testID, button, note, children } = props;
  const setCardPosition = useContext(CardPositionContext);
  return (
    <SettingsItemCard
      isLoading={isLoading}
      onLayout={(event) => setCardPosition(event, cardId)}
      testID={testId(testID)}
    >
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
