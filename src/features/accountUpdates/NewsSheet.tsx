import type { ReactNode } from 'react';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';

type NewsSheetProps = {
  visible: boolean;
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

/** Tells what has become of a change that the merchant asked for. */
export function NewsSheet(props: NewsSheetProps) {
  const { visible, picture, title, text, children, buttonLabel, onClose } = props;
  return (
    <Modal variant="bottomsheet" visible={visible} onClose={onClose} onBackdropClick={onClose}>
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
