/*
 * Puts together settings cards from the parts of one compound component: titles, banner, switch,
 * list items and footer. The first two cards each hold their own state, so using one leaves the
 * other alone. The last example is a small scrolling screen that passes its card's layout to a
 * scroll hook, which is given the id of the card to reach.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Edit } from '#/quarl/icons/Edit';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { ItemContainer } from '#/shared/settingsCards/ItemContainer';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { SettingsTooltip } from '#/shared/settingsCards/SettingsTooltip';
import { useScroll } from '#/shared/settingsCards/useScroll';

function TransactionLimits() {
  // The tooltip is controlled from here: pressing it sets the flag and closing it clears the flag.
  // The rows around it cover a value, a `--` placeholder and no value at all; the last one drops
  // its divider, since no row follows.
  const [isExplained, setIsExplained] = useState(false);
  return (
    <SettingsItemCard>
      <SettingsItemCard.Title>TRANSACTION LIMITS</SettingsItemCard.Title>
      <SettingsItemCard.SubTitle>What one customer can pay at once</SettingsItemCard.SubTitle>
      <SettingsItemCard.Content>
        <ItemContainer>
          <SettingsItemCard.Banner
            title="Your request was successful"
            message="The new limit holds from today"
          />
          <SettingsItemCard.ListItem
            title="Domestic"
            value="₹5,00,000"
            rightElement={
              <SettingsTooltip
                message="For cards and accounts in India"
                isVisible={isExplained}
                onPress={() => setIsExplained(true)}
                onClose={() => setIsExplained(false)}
              />
            }
          />
          <SettingsItemCard.ListItem title="International transactions by card" value="--" />
          <SettingsItemCard.ListItem title="No value yet" showDivider={false} />
        </ItemContainer>
      </SettingsItemCard.Content>
      <SettingsItemCard.Footer>
        <Button variant="secondary" size="large" block>
          Request a higher limit
        </Button>
      </SettingsItemCard.Footer>
    </SettingsItemCard>
  );
}

function SmsNotifications() {
  // The switch can set this either way, while pressing the row with the number only turns it off.
  // A second press on the row therefore changes nothing.
  const [isOn, setIsOn] = useState(true);
  return (
    <SettingsItemCard>
      <SettingsItemCard.Title>SMS</SettingsItemCard.Title>
      <SettingsItemCard.Switch
        switchStatus={isOn}
        switchOnChange={setIsOn}
        accessibilityLabel="SMS"
        testID="sms-notification"
      />
      <SettingsItemCard.Content>
        <ItemContainer>
          <SettingsItemCard.ListItemWithIcon
            title="98765 00001"
            description="Receive notifications from Kestrane via SMS on your number"
            icon={Edit}
            onPress={() => setIsOn(false)}
            showDivider={false}
          />
        </ItemContainer>
      </SettingsItemCard.Content>
    </SettingsItemCard>
  );
}

/** Opened from a search for the last of its cards. */
function GroupScreen() {
  // The hook and `setCardPosition` must get the same id, or the position reported at layout can't
  // be matched with the card that was asked for. The fixed height of 200 matters as well: a scroll
  // view that may grow to fit its content has nothing to scroll.
  const { scrollViewRef, setCardPosition } = useScroll('webhooks-card');
  return (
    <ScrollView ref={scrollViewRef} style={{ height: 200 }}>
      <SettingsItemCard isLoading />
      <SettingsItemCard onLayout={(event) => setCardPosition(event, 'webhooks-card')}>
        <SettingsItemCard.Title>WEBHOOKS</SettingsItemCard.Title>
        <SettingsItemCard.Content>
          <ItemContainer>
            <SettingsItemCard.ListItem title="Active" value="2" showDivider={false} />
          </ItemContainer>
        </SettingsItemCard.Content>
      </SettingsItemCard>
    </ScrollView>
  );
}

export default function SettingsCards() {
  return (
    <View margin={[1, -2]} backgroundColor="background.400">
      <TransactionLimits />
      <SmsNotifications />
      <GroupScreen />
    </View>
  );
}
