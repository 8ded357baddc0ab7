/*
 * Shows the kit's type in both generations: sizes, weights, colours, links, amounts and the newer
 * headings and texts, on light and on dark ground. Sizes come from the type scale itself, while
 * the colours are a list kept by hand. The links and link buttons have empty handlers, so they can
 * be pressed without leaving the page.
 */
import { Caption } from '#/quarl/Caption';
import { Heading } from '#/quarl/Heading';
import { ExternalLinkIcon } from '#/quarl/icons/ExternalLink';
import { Link } from '#/quarl/Link';
import { LinkButton } from '#/quarl/LinkButton';
import { Amount } from '#/quarl/old/Amount';
import { Link as OldLink } from '#/quarl/old/Link';
import { Text as OldText } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Text } from '#/quarl/Text';
import { Title } from '#/quarl/Title';
import type { OldColor } from '#/quarl/themes';
import { type FontSize, typeScale } from '#/quarl/typeScale';
import { Example } from '../Example';

/**
 * Read from the scale, so a size added there shows up here, in the order it is written. The cast
 * is needed because Object.keys is typed as string[], whatever the object's keys are.
 */
const SIZES = Object.keys(typeScale) as FontSize[];
/**
 * The type makes a misspelt token fail the type check, but a new token has to be added by hand.
 * The tone and light tokens are absent because they are drawn in the last example, on dark ground.
 */
const COLORS: OldColor[] = [
  'shade.950',
  'shade.960',
  'shade.970',
  'shade.980',
  'shade.700',
  'shade.800',
  'primary.800',
  'primary.900',
  'positive.900',
  'negative.900',
  'neutral.900',
];

/**
 * The amounts are picked for their edges: 1250075.5 has a single decimal, 980 none, -42.1 is below
 * zero, and undefined stands for a value that isn't there. In the sentence with the bold address,
 * the {' '} keeps the space before the link, since JSX drops white space at a line break. Where a
 * newer text has no size, its words name the one it stands for, such as "Title small".
 */
export default function Texts() {
  return (
    <>
      <Example title="Sizes" direction="column">
        {SIZES.map((size) => (
          <OldText key={size} size={size}>
            {size}: settled today
          </OldText>
        ))}
      </Example>
      <Example title="Weights">
        <OldText weight="regular">Regular</OldText>
        <OldText weight="bold">Bold</OldText>
        <OldText underline>Underlined</OldText>
      </Example>
      <Example title="Colours of text">
        {COLORS.map((color) => (
          <OldText key={color} color={color}>
            {color}
          </OldText>
        ))}
      </Example>
      <Example title="One line at most; a text within a text; links" direction="column">
        <OldText maxLines={1}>
          A long description that doesn't fit into the width of a small phone and is cut
        </OldText>
        <OldText size="large">
          No account for <OldText weight="bold">asha@example.com</OldText>.{' '}
          <OldLink onClick={() => {}}>Sign up</OldLink>
        </OldText>
        <Text>
          Read the <Link onClick={() => {}}>terms of use</Link>
        </Text>
        <View flexDirection="row" gap={3}>
          <LinkButton onClick={() => {}}>View all</LinkButton>
          <LinkButton icon={ExternalLinkIcon} onClick={() => {}}>
            Documentation
          </LinkButton>
        </View>
      </Example>
      <Example title="Amounts">
        <Amount amount={1250075.5} currency="INR" size="xxxlarge" />
        <Amount amount={980} currency="MYR" size="large" />
        <Amount amount={-42.1} currency="USD" color="negative.900" />
        <Amount amount={47195.07} currency="INR" size="xxxxlarge" />
        <Amount amount={undefined} currency="INR" size="xxxlarge" />
      </Example>
      <Example title="Newer generation" direction="column">
        <Caption>Caption</Caption>
        <Title size="large">Title large</Title>
        <Title size="medium">Title medium</Title>
        <Title>Title small</Title>
        <Heading size="large">Heading large</Heading>
        <Heading>Heading medium</Heading>
        <Heading size="small">Heading small</Heading>
        <Text size="large">Text large</Text>
        <Text type="subtle">Text medium, subtle</Text>
        <Text size="small" type="subdued">
          Text small, subdued
        </Text>
        <Text size="xsmall">Text xsmall</Text>
      </Example>
      <Example title="On dark ground" isDark direction="column">
        <Title contrast="high">Settlement details</Title>
        <Text contrast="high" type="subtle">
          Subtle
        </Text>
        <Text contrast="high" type="subdued">
          Subdued
        </Text>
        <Amount amount={1499} currency="INR" size="xxlarge" color="tone.900" />
        <OldText color="tone.950">tone.950</OldText>
        <OldText color="light.960">light.960</OldText>
      </Example>
    </>
  );
}
