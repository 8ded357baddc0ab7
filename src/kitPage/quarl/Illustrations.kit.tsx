/*
 * Shows the illustrations at their own size and at set widths, then the night background behind a
 * header and behind a whole page. The first part is built from the exported list of names, so an
 * illustration added to that list appears here without a change.
 */
import { StyleSheet, View } from 'react-native';
import { Illustration, illustrationNames } from '#/quarl/Illustration';
import { NightBackground } from '#/quarl/NightBackground';
import { Title } from '#/quarl/Title';
import { Example } from '../Example';

/**
 * Each name serves as the glow, as the React key and as the title written over it.
 */
const GLOWS = ['plain', 'positive', 'negative', 'notice'] as const;

export default function Illustrations() {
  return (
    <>
      {illustrationNames.map((name) => (
        <Example key={name} title={name}>
          <Illustration name={name} />
        </Example>
      ))}
      <Example title="As wide as a card, and small" direction="column">
        <Illustration name="social" width="100%" />
        <Illustration name="empty" width={80} />
      </Example>
      <Example title="Behind the header of a page" direction="column">
        {GLOWS.map((glow) => (
          <View key={glow} style={styles.header}>
            <NightBackground glow={glow} />
            <Title contrast="high">{glow}</Title>
          </View>
        ))}
      </Example>
      <Example title="Behind a whole page" direction="column">
        <View style={styles.page}>
          <NightBackground leafWidth={480} />
          <Illustration name="success" />
        </View>
      </Example>
    </>
  );
}

/**
 * The boxes get their heights here and not from their content. Within them the background comes
 * first among the children, because later siblings are painted over earlier ones.
 */
const styles = StyleSheet.create({
  header: { height: 56, paddingHorizontal: 24, justifyContent: 'center' },
  page: { height: 400, alignItems: 'center', justifyContent: 'center' },
});
