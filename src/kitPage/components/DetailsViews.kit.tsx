/*
 * Shows the container of a details page in its states: with amount and status, loading, without a
 * badge, and in its plainer second version. Each stands in a frame of fixed height, and all share
 * one title and one back handler. The same sample payment fills two of them, to show how rows, an
 * accordion and notes sit in a section.
 */
import { type ReactNode, useState } from 'react';
import { Copy } from '#/quarl/icons/Copy';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { DetailsViewContainer } from '#/shared/components/detailsView/DetailsViewContainer';
import { DetailsViewContainerV2 } from '#/shared/components/detailsView/DetailsViewContainerV2';
import { DetailsViewShimmer } from '#/shared/components/detailsView/DetailsViewShimmer';
import { NotesRow } from '#/shared/components/detailsView/NotesRow';
import { Section } from '#/shared/components/detailsView/Section';
import { Example } from '../Example';

function Payment() {
  // Icon and accordion both write here, and the last row prints it. The copy icon only reports its
  // value; nothing reaches the clipboard from this handler.
  const [lastAction, setLastAction] = useState('Nothing yet');
  // The bare false in the list is what a row behind an unmet condition leaves among the children;
  // the list has to cope with it, and nothing is shown in its place.
  return (
    <Section>
      <Section.Header>Payment details</Section.Header>
      <Section.List>
        <Section.ListItem>
          <Section.ListItem.Title>Payment ID</Section.ListItem.Title>
          <Section.ListItem.SubTitle
            icon={Copy}
            onIconClick={(id) => setLastAction(`Copied ${id}`)}
          >
            pay_KyzR5h2ZpQ91
          </Section.ListItem.SubTitle>
        </Section.ListItem>
        {false}
        <Section.ListItem>
          <Section.ListItem.Title>Customer</Section.ListItem.Title>
          <Section.ListItem.SubTitle>asha.rao@example.com</Section.ListItem.SubTitle>
          <Section.ListItem.Content>+91 98765 43210</Section.ListItem.Content>
        </Section.ListItem>
        <Section.ListAccordion
          title="Method and fees"
          onChange={(isExpanded) => setLastAction(isExpanded ? 'Expanded' : 'Collapsed')}
        >
          <Section.ListItem>
            <Section.ListItem.Title>Method</Section.ListItem.Title>
            <Section.ListItem.SubTitle>UPI</Section.ListItem.SubTitle>
          </Section.ListItem>
        </Section.ListAccordion>
        <NotesRow notes={{ Table: '7', Waiter: 'Asha Rao' }} />
      </Section.List>
      <Section.Header>Last action</Section.Header>
      <Section.List>
        <Section.ListItem>
          <Section.ListItem.SubTitle>{lastAction}</Section.ListItem.SubTitle>
        </Section.ListItem>
      </Section.List>
    </Section>
  );
}

/**
 * The title doubles as testID, so titles must differ if a test is to find a single frame. The
 * fixed height gives the container a bounded box inside the scrolling page.
 */
function Frame({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Example title={title} direction="column">
      <View height="420px" testID={title}>
        {children}
      </View>
    </Example>
  );
}

/**
 * One value is a number and the other a string, so both forms that an amount can take are shown.
 */
const rupees = { value: 123450, currency: { code: 'INR' } };
const dollars = { value: '99900', currency: { code: 'USD' } };

export default function DetailsViews() {
  // One flag for all frames: the text appears whichever back button was pressed, and stays, since
  // nothing sets the flag back.
  const [wentBack, setWentBack] = useState(false);
  // Spread before the other props, so a container can still replace a part of it, as the plain one
  // does with its title 'Settlement Details'.
  const frame = { title: 'Payment Amount', onBackClick: () => setWentBack(true) };

  // In the list of statuses, each one is the key, the frame's title and the container's status at
  // once, so it may stand there only once.
  return (
    <>
      {wentBack && <Text>Went back</Text>}
      <Frame title="Captured">
        <DetailsViewContainer {...frame} amount={rupees} status="CAPTURED">
          <Payment />
        </DetailsViewContainer>
      </Frame>
      <Frame title="Loading">
        <DetailsViewContainer {...frame} loading>
          <DetailsViewShimmer />
        </DetailsViewContainer>
      </Frame>
      <Frame title="Without amount and badge">
        <DetailsViewContainer {...frame} hideBadge />
      </Frame>
      {['CREATED', 'PARTIALLY_PAID', 'FAILED', 'PENDING'].map((status) => (
        <Frame key={status} title={status}>
          <DetailsViewContainer {...frame} amount={dollars} status={status} />
        </Frame>
      ))}
      <Frame title="Plain">
        <DetailsViewContainerV2 {...frame} title="Settlement Details">
          <Payment />
        </DetailsViewContainerV2>
      </Frame>
    </>
  );
}
