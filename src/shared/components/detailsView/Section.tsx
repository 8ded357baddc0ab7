/*
 * Supplies the building blocks of a details page, with the parts attached to Section and ListItem
 * as properties. List tells each row through a context whether it is the last, and ListItem uses
 * that to decide on its divider, so rows need not know their neighbours. ListAccordion overrides
 * the same context for the rows it reveals. Only the accordion keeps state of its own.
 */
import {
  Children,
  createContext,
  isValidElement,
  type ReactNode,
  useContext,
  useState,
} from 'react';
import { LayoutAnimation, Pressable } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Caption } from '#/quarl/Caption';
import { ChevronDown } from '#/quarl/icons/ChevronDown';
import { ChevronUp } from '#/quarl/icons/ChevronUp';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Button } from '#/quarl/old/Button';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { testId } from '#/shared/theme/testIds';
import { Divider } from '../rows/Divider';

type Parts = { children?: ReactNode };

/** Captioned cards of divided rows, from which the details screens are built. */
export function Section({ children }: Parts) {
  return <View flex={1}>{children}</View>;
}

function Header({ children }: { children: string }) {
  return (
    <View margin={[3, 0, 1, 1]}>
      <Caption>{children.toUpperCase()}</Caption>
    </View>
  );
}

/**
 * The default applies to a ListItem outside a List, which therefore draws its divider.
 */
const IsLastItem = createContext(false);

/** Rows that don't apply to the record on show may stand here as null or false. */
function List({ children }: Parts) {
  // Null and false must go before the last index is worked out: of a row followed by null, the row
  // is the last and gets no divider. Bare strings and numbers are dropped as well.
  const items = Children.toArray(children).filter(isValidElement);
  return (
    <Card margin={[0, 0, 1]} padding={2.5}>
      {items.map((item, index) => (
        <IsLastItem key={item.key} value={index === items.length - 1}>
          {item}
        </IsLastItem>
      ))}
    </Card>
  );
}

function ListItem({ children }: Parts) {
  const isLastItem = useContext(IsLastItem);
  // An item without anything to show draws no divider either, so it leaves no stray line.
  const hasDivider = !isLastItem && Children.toArray(children).length > 0;
  return (
    <>
      {children}
      {hasDivider && (
        <View margin={[1.5, 0, 1]}>
          <Divider color="shade.920" />
        </View>
      )}
    </>
  );
}

function Title({ children }: Parts) {
  return (
    <Text size="xsmall" color="shade.960">
      {children}
    </Text>
  );
}

type SubTitleProps = {
  children: string;
  /** Copies the text, as a rule. */
  icon?: OldIcon;
  /**
   * Receives the very text shown, so one handler can serve several rows.
   */
  onIconClick?: (text: string) => void;
};

function SubTitle({ children, icon, onIconClick }: SubTitleProps) {
  const { t } = useTranslation();
  return (
    <View flexDirection="row" alignItems="center">
      <Text size="medium" color="shade.980" style={{ flexShrink: 1, minWidth: 0 }}>
        {children}
      </Text>
      {icon && (
        // The button is higher than the text, and must not make its row so.
        <View margin={[-0.5, 0]}>
          <Button
            variant="tertiary"
            size="xsmall"
            icon={icon}
            accessibilityLabel={`${t('settingsV2.copy')} ${children}`}
            onClick={() => onIconClick?.(children)}
            testID={testId(`subtitle-icon-${children}`)}
          />
        </View>
      )}
    </View>
  );
}

function Content({ children }: Parts) {
  return (
    <Text size="xsmall" color="shade.950">
      {children}
    </Text>
  );
}

type ListAccordionProps = Parts & { title: string; onChange?: (isExpanded: boolean) => void };

function ListAccordion({ title, children, onChange }: ListAccordionProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const ring = useFocusRing();
  const Chevron = isExpanded ? ChevronUp : ChevronDown;

  const toggle = () => {
    // Must run before the state changes, as it animates the next layout only.
    LayoutAnimation.configureNext(LayoutAnimation.create(150, 'easeInEaseOut', 'opacity'));
    setIsExpanded(!isExpanded);
    // The closure still holds the old state, so its negation is the new one in both calls.
    onChange?.(!isExpanded);
  };

  // The content opens above the row that toggles it. The context is set to false so that its last
  // item keeps a divider towards that row, even when the accordion itself is last in the list.
  return (
    <>
      {isExpanded && <IsLastItem value={false}>{children}</IsLastItem>}
      <Pressable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        hitSlop={{ top: 10, bottom: 10 }}
        onPress={toggle}
        style={ring}
      >
        <View flexDirection="row" alignItems="center" justifyContent="space-between" minHeight={3}>
          <Text size="xsmall" color="shade.960">
            {title}
          </Text>
          <Chevron size="small" fill="shade.960" />
        </View>
      </Pressable>
    </>
  );
}

// These assignments let callers reach the parts through Section alone, as in
// Section.ListItem.Title.
ListItem.Title = Title;
ListItem.SubTitle = SubTitle;
ListItem.Content = Content;

Section.Header = Header;
Section.List = List;
Section.ListItem = ListItem;
Section.ListAccordion = ListAccordion;
