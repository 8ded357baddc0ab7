/*
 * Drives the snackbar from buttons: the variants, two longer contents, the two ways of closing,
 * and a message sent from within a sheet. All messages go through the one show function of
 * useSnackbar. SnackbarSection supplies the provider, and Snackbars prints which callback of the
 * message with an action ran last.
 */
import { useState } from 'react';
import { Copy } from '#/quarl/icons/Copy';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { Modal } from '#/shared/components/sheets/Modal';
import { NetworkConnectivitySnackbar } from '#/shared/components/snackbar/NetworkConnectivitySnackbar';
import { SnackbarProvider } from '#/shared/components/snackbar/SnackbarProvider';
import { type SnackbarOptions, useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { Example } from '../Example';

const VARIANTS = ['positive', 'negative', 'warning', 'neutral'] as const;

function Snackbars() {
  const [lastCall, setLastCall] = useState('none');
  // Send shows its message without touching this flag, so the sheet is still open when the message
  // arrives.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { show, close, closeFailure } = useSnackbar();

  // Made inside the component because the callbacks need setLastCall. The keys double as button
  // labels and React keys. 'Long title' sets no variant, so it gets whatever show uses by default.
  const messages: Record<string, SnackbarOptions> = {
    'Long title': {
      title:
        'The payment link was sent to the customer by SMS and by e-mail just now. Once it is paid, the payment shows up here',
      icon: Copy,
    },
    'With action': {
      title: "The refund didn't go through",
      variant: 'negative',
      action: { label: 'Retry', onClick: () => setLastCall('action') },
      // Shares lastCall with the action above, so if both run for one press, just the later name
      // can be read.
      onClose: () => setLastCall('onClose'),
      autoHide: false,
    },
  };

  return (
    <>
      <Example title="Variants">
        {VARIANTS.map((variant) => (
          <Button
            key={variant}
            size="small"
            onClick={() => show({ variant, title: `Message: ${variant}` })}
          >
            {variant}
          </Button>
        ))}
      </Example>
      <Example title="Contents">
        {Object.entries(messages).map(([name, options]) => (
          <Button key={name} size="small" variant="secondary" onClick={() => show(options)}>
            {name}
          </Button>
        ))}
        <Button size="small" variant="tertiary" onClick={close}>
          Hide
        </Button>
        <Button size="small" variant="tertiary" onClick={closeFailure}>
          Try again
        </Button>
      </Example>
      <Example title="Above a sheet">
        <Button size="small" variant="secondary" onClick={() => setIsSheetOpen(true)}>
          Open a sheet
        </Button>
        <Modal variant="bottomsheet" visible={isSheetOpen} onClose={() => setIsSheetOpen(false)}>
          <Modal.Footer>
            <Button block onClick={() => show({ title: "That didn't work", variant: 'negative' })}>
              Send
            </Button>
          </Modal.Footer>
        </Modal>
      </Example>
      <Text>Last call: {lastCall}</Text>
    </>
  );
}

/**
 * The provider has to stand above the component that calls useSnackbar, because a component can't
 * read from a provider that it renders itself. This is why the examples are in Snackbars and not
 * here.
 */
export default function SnackbarSection() {
  return (
    <SnackbarProvider>
      <NetworkConnectivitySnackbar />
      <Snackbars />
    </SnackbarProvider>
  );
}
