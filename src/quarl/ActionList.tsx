/*
 * Builds a list of pressable rows, grouped in sections, for a card or a sheet. The list picks a
 * side inset by its surface level and hands it down through a context. Section titles and items
 * read it there and pad themselves, so that texts line up while the backgrounds of rows reach from
 * edge to edge.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { chosenState } from '#/platform/accessibility/chosenState';
import { Box } from './Box';
import { Caption } from './Caption';
import { CheckIcon } from './icons/Check';
import { useQuarlTheme } from './QuarlProvider';
import { Text } from './Text';
import { CORNER } from './themes';
import { useFocusRing } from './useFocusRing';

/** Where rows begin: a card stands 16 px from the page's edge itself, and a sheet doesn't. */
const INSETS = { 2: 24, 3: 16 };
/**
 * Sections and items that stand in no list get 24 px, as in a sheet.
 */
const Inset = createContext(INSETS[2]);

type ActionListProps = {
  /** 2 in a sheet, 3 for a card. */
  surfaceLevel?: keyof typeof INSETS;
  testID?: string;
  children: ReactNode;
};

/**
 * Left out, `surfaceLevel` is 3, which gives `surface.background.level3.lowContrast` and an inset
 * of 16 px. The hidden overflow cuts the rows' backgrounds off at the rounded corners.
 */
export function ActionList({ surfaceLevel = 3, testID, children }: ActionListProps) {
  return (
    <Box
      backgroundColor={`surface.background.level${surfaceLevel}.lowContrast`}
      borderRadius={CORNER}
      style={{ overflow: 'hidden' }}
      testID={testID}
    >
      <Inset value={INSETS[surfaceLevel]}>{children}</Inset>
    </Box>
  );
}

type ActionListSectionProps = { title?: string; children: ReactNode };

/**
 * Only the title is inset here. Padding the children too would inset each item twice.
 */
export function ActionListSection({ title, children }: ActionListSectionProps) {
  const paddingHorizontal = useContext(Inset);
  return (
    <Box padding={['spacing.3', 'spacing.0']}>
      {title && (
        <Box padding={['spacing.3', 'spacing.0']} style={{ paddingHorizontal }}>
          <Caption>{title}</Caption>
        </Box>
      )}
      {children}
    </Box>
  );
}

type ActionListItemProps = {
  title: string;
  /** What a press hands to `onClick`. */
  value: string;
  description?: string;
  onClick?: (value: string) => void;
  leading?: ReactNode;
  /** Takes the place of the tick that marks a selected item. */
  trailing?: ReactNode;
  isSelected?: boolean;
  isDisabled?: boolean;
  testID?: string;
};

/**
 * Later styles win, so a pressed row shows the pressed colour even while it is selected. The tick
 * gives way to any `trailing` but null and undefined: passing `false` leaves a selected row
 * without either.
 */
export function ActionListItem({
  title,
  value,
  description,
  onClick,
  leading,
  trailing,
  isSelected,
  isDisabled = false,
  testID,
}: ActionListItemProps) {
  const { shade, primary } = useQuarlTheme().quarlOld.colors;
  const ring = useFocusRing('inside');
  const paddingHorizontal = useContext(Inset);
  return (
    <Pressable
      accessibilityRole="button"
      {...chosenState(isSelected)}
      disabled={isDisabled}
      onPress={() => onClick?.(value)}
      testID={testID}
      style={({ pressed }) => [
        styles.item,
        { paddingHorizontal },
        isSelected && { backgroundColor: primary[100] },
        pressed && { backgroundColor: shade[920] },
        ring,
      ]}
    >
      {leading}
      <Box flex={1}>
        <Text
          size="large"
          weight={isSelected ? 'bold' : 'regular'}
          type={isDisabled ? 'subdued' : 'normal'}
        >
          {title}
        </Text>
        {description && (
          <Text size="xsmall" type="subdued">
            {description}
          </Text>
        )}
      </Box>
      {trailing ?? (isSelected && <CheckIcon color="action.text.link.default" />)}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 10,
  },
});
