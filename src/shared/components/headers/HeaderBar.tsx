import { type ReactNode, useContext } from 'react';
import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { View } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { TouchableIcon } from '../buttons/TouchableIcon';
import { IsScrolledContext } from './headerLine';

export interface HeaderBarProps {
  title: ReactNode;
  /** Puts the way back before the title. */
  onBack?: () => void;
  backTestID?: string;
  right?: ReactNode;
  /** False where a line of its own follows, such as that of tabs. */
  hasLine?: boolean;
  testID?: string;
}

/** What the headers of both generations are drawn on. */
export function HeaderBar(props: HeaderBarProps) {
  const { title, onBack, backTestID, right, hasLine = true, testID } = props;
  const isScrolled = useContext(IsScrolledContext);
  const lineColor = getColor(useTheme(), hasLine && isScrolled ? 'shade.920' : 'background.200');
  return (
    <View
      minHeight={7}
      padding={[0.5, 1]}
      flexDirection="row"
      alignItems="center"
      backgroundColor="background.200"
      testID={testID}
      style={{ borderBottomWidth: 1, borderBottomColor: lineColor }}
    >
      {onBack && (
        <View minWidth={6} alignItems="center">
          <TouchableIcon
            name={ChevronLeft}
            size="large"
            accessibilityLabel="Back"
            onClick={onBack}
            testID={backTestID}
          />
        </View>
      )}
      {/* Alone, the title begins where the page's texts do. */}
      <View flex={1} margin={[0, 0, 0, onBack ? 0.5 : 2]}>
        {title}
      </View>
      {right && <View margin={[0, 0.5, 0, 0]}>{right}</View>}
    </View>
  );
}
