/*
 * Renders the shared banners, comment input and link buttons side by side, grouped in titled
 * examples. Two pieces of state live here: the comment's text, which goes down to the input and
 * comes back through its change handler, and the label of the last press, printed at the bottom.
 * The button rows are mapped from lists of names, so a name added to a list shows up in both rows
 * that read it.
 */
import { useState } from 'react';
import { ExternalLink } from '#/quarl/icons/ExternalLink';
import { Text } from '#/quarl/old/Text';
import { Banner } from '#/shared/components/banners/Banner';
import { InfoBanner } from '#/shared/components/banners/InfoBanner';
import { NegativeBanner } from '#/shared/components/banners/NegativeBanner';
import { LinkButton } from '#/shared/components/buttons/LinkButton';
import { CommentInput } from '#/shared/components/inputs/CommentInput';
import { Example } from '../Example';

/**
 * Without `as const` the entries would widen to `string` and lose their literal types. The names
 * also serve as React keys, so they must stay unique within a list.
 */
const VARIANTS = ['primary', 'secondary', 'tertiary', 'link'] as const;
const SIZES = ['xsmall', 'small', 'medium', 'large'] as const;

export default function Banners() {
  // The error is derived from this text on each render: exactly `short` brings it up, and `short.`
  // clears it again.
  const [comment, setComment] = useState('');
  // Written by the comment toggle, the contact button and the enabled variant buttons. The
  // disabled row and the size rows pass no handler, so they leave it as it was.
  const [lastPress, setLastPress] = useState('');
  return (
    <>
      <Example title="Notes" direction="column">
        <InfoBanner message="Entered GSTIN will be applicable only from current month onwards" />
        <NegativeBanner message="The PAN card is cut off at the right edge. Upload a picture that shows all four corners." />
      </Example>
      <Example title="Comment" direction="column">
        <CommentInput
          inputMessage={comment}
          onChange={setComment}
          maxCommentLength={255}
          errorMessage={comment === 'short' ? 'Comment should have at least 50 characters' : ''}
          onToggleCommentInput={() => setLastPress('Add comment')}
        />
      </Example>
      <Example title="How a verification stands" direction="column">
        <Banner
          type="UNDER_REVIEW"
          title="Your bank account change request is under review"
          description="We’ll verify your details in a few days"
          ctaTitle="Contact support"
          onClick={() => setLastPress('Contact support')}
        />
        <Banner variant="ERROR" title="Your bank account change request is rejected" />
        <Banner variant="SUCCESS" title="Your bank account change request was successful" />
      </Example>
      <Example title="Link buttons">
        {VARIANTS.map((variant) => (
          <LinkButton key={variant} variant={variant} onClick={() => setLastPress(variant)}>
            {variant}
          </LinkButton>
        ))}
        {VARIANTS.map((variant) => (
          <LinkButton key={variant} variant={variant} disabled>
            {variant}
          </LinkButton>
        ))}
      </Example>
      <Example title="Sizes">
        {SIZES.map((size) => (
          <LinkButton key={size} size={size} icon={ExternalLink} iconAlign="right">
            {size}
          </LinkButton>
        ))}
        {SIZES.map((size) => (
          <LinkButton key={size} size={size} icon={ExternalLink} iconAlign="left" />
        ))}
      </Example>
      <Text size="xsmall">Last press: {lastPress}</Text>
    </>
  );
}
