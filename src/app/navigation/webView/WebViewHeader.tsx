/*
 * Draws the bar above a web page: a title, an optional address below it, a close button and a thin
 * progress line along the bottom edge. WebViewHeader chooses the colours and the test id and
 * passes them with its own props to WebPageHeader, which does the drawing, so another look needs
 * no second layout. The bar keeps no state: what it shows comes from the caller on each render,
 * and a press on the button goes straight to `onClose`.
 */
import { StyleSheet } from 'react-native';
import { Close } from '#/quarl/icons/Close';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import type { OldColor } from '#/quarl/themes';
import { TouchableIcon } from '#/shared/components/buttons/TouchableIcon';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { formatAddress } from './formatAddress';

export type WebViewHeaderProps = {
  title?: string;
  /** The address to show below the title, if it is to be seen. */
  url?: string;
  /** From 0 to 1; 0 draws no line. */
  progress?: number;
  onClose: () => void;
};

/**
 * `background` is a finished colour value, since it goes into a plain style; the OldColor fields
 * are theme names that the components take as they are.
 */
type HeaderLook = {
  background: string;
  title: OldColor;
  titleWeight: 'regular' | 'bold';
  details: OldColor;
  progress: OldColor;
  testID: string;
};

export function WebPageHeader({
  title,
  url,
  progress = 0,
  onClose,
  look,
}: WebViewHeaderProps & { look: HeaderLook }) {
  const shadow = getColor(useTheme(), 'primary.920');
  return (
    <View
      flexDirection="row"
      alignItems="center"
      minHeight={7}
      padding={[1, 3]}
      gap={2}
      testID={look.testID}
      style={{ backgroundColor: look.background, boxShadow: `0px 4px 20px ${shadow}`, zIndex: 1 }}
    >
      <View flex={1}>
        <Text
          size="large"
          weight={look.titleWeight}
          color={look.title}
          maxLines={1}
          accessibilityRole="header"
        >
          {title}
        </Text>
        {url !== undefined && (
          <Text size="xsmall" color={look.details} maxLines={1} testID={testId('url-text')}>
            {formatAddress(url)}
          </Text>
        )}
      </View>
      <TouchableIcon
        name={Close}
        accessibilityLabel="Close"
        fill={look.details}
        onClick={onClose}
        testID={testId('close-button')}
      />
      <View
        backgroundColor={look.progress}
        testID={testId('webview-header-progress')}
        style={[styles.progress, { width: `${progress * 100}%`, height: progress > 0 ? 2 : 0 }]}
      />
    </View>
  );
}

export function WebViewHeader(props: WebViewHeaderProps) {
  const background = getColor(useTheme(), 'background.200');
  const look: HeaderLook = {
    background,
    title: 'shade.900',
    titleWeight: 'regular',
    details: 'shade.970',
    progress: 'primary.900',
    testID: testId('webview-header'),
  };
  return <WebPageHeader {...props} look={look} />;
}

/**
 * Taken out of the row's flow, so the line takes no room from the title and the button.
 */
const styles = StyleSheet.create({
  progress: { position: 'absolute', left: 0, bottom: 0 },
});
