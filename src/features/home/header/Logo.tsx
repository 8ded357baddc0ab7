import { type ReactNode, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

const SIZE = 6;

export function StyledHeaderLogoContainer({
  children,
  testID,
}: {
  children: ReactNode;
  testID?: string;
}) {
  return (
    <View
      width={SIZE}
      height={SIZE}
      alignItems="center"
      justifyContent="center"
      backgroundColor="tone.930"
      testID={testID}
      style={styles.circle}
    >
      {children}
    </View>
  );
}

type LogoProps = {
  /** Stands in for a picture that is missing or doesn't load. */
  placeholderText?: string;
  image?: string | null;
  testID?: string;
};

/** A merchant's own sign. */
export function Logo({ placeholderText, image, testID = 'header-logo' }: LogoProps) {
  const [brokenImage, setBrokenImage] = useState<string>();
  return (
    <StyledHeaderLogoContainer testID={testID}>
      {image && image !== brokenImage ? (
        <Image
          source={{ uri: image }}
          onError={() => setBrokenImage(image)}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <Text size="xlarge" weight="bold" color="primary.100">
          {placeholderText}
        </Text>
      )}
    </StyledHeaderLogoContainer>
  );
}

const styles = StyleSheet.create({ circle: { borderRadius: 50, overflow: 'hidden' } });
