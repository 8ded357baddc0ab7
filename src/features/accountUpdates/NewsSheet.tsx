import type { ReactNode } from 'react';
import { type SheetView, useSheetView } from '#/core/analytics/useSheetView';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { usePopUp } from '#/shared/components/sheets/usePopUp';

type NewsSheetProps = {
  visible: boolean;
  /** What analytics calls the sheet. */
  view: Omit<SheetView, 'isVisible'>;
  picture: ReactNode;
  title: string;
  text?: string;
  /** What matters most of it. */
  children?: ReactNode;
  buttonLabel: string;
  onButtonClick: () => void;
  buttonTestID?: string;
  /** The sheet was passed by: swiped away, or left by the back key or its backdrop. */
  onClose: () => void;
};

/** Tells what has become of a change that the merchant asked for, once its screen is in front. */
export function NewsSheet(props: NewsSheetProps) {
  const { view, picture, title, text, children, buttonLabel, onClose } = props;
  const isOpen = usePopUp(props.visible);
  useSheetView({ ...view, isVisible: isOpen });

  return (
    <Modal variant="bottomsheet" visible={isOpen} onClose={onClose} onBackdropClick={onClose}>
      <Modal.Content>
        <View gap={2}>
          <View alignItems="center">{picture}</View>
          <Text
            size="xlarge"
            weight="bold"
            color="shade.900"
            align="center"
            accessibilityRole="header"
          >
            {title}
          </Text>
          {text && (
            <Text color="shade.970" align="center">
              {text}
            </Text>
          )}
          {children}
        </View>
      </Modal.Content>
      <Modal.Footer>
        <Button size="large" block onClick={props.onButtonClick} testID={props.buttonTestID}>
          {buttonLabel}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}
