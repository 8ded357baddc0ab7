import type { ReactNode } from 'react';
import { Link } from '#/quarl/old/Link';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

type LinkLineProps = {
  text: ReactNode;
  link: string;
  onClick: () => void;
  disabled?: boolean;
  isCentred?: boolean;
  isSmall?: boolean;
  testID?: string;
};

/** A short text, and behind it the link that it leads to. */
export function LinkLine({ text, link, isCentred, isSmall, ...action }: LinkLineProps) {
  const size = isSmall ? 'small' : 'medium';
  return (
    <View
      flexDirection="row"
      flexWrap="wrap"
      justifyContent={isCentred ? 'center' : 'flex-start'}
      style={{ columnGap: 8 }}
    >
      <Text
        size={size}
        color={isSmall ? 'shade.950' : 'shade.980'}
        // Or a long address would make it wider than the page.
        style={{ maxWidth: '100%' }}
      >
        {text}
      </Text>
      <Link size={size} {...action}>
        {link}
      </Link>
    </View>
  );
}
