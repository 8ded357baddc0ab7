/*
 * Lays out a bottom sheet with the caller's filter controls as its body and two buttons of equal
 * width in its footer. It holds no state: what is chosen, and what clearing or applying means,
 * stays with the caller. Neither button closes the sheet here, so it stays open until the caller
 * sets `visible` to false.
 */
import type { ReactNode } from 'react';
import { useTranslation } from '#/i18n/i18n';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetFooter,
  BottomSheetHeader,
} from '#/quarl/BottomSheet';
import { Box } from '#/quarl/Box';
import { Button } from '#/quarl/Button';
import { testId } from '#/shared/theme/testIds';

interface FilterSheetProps {
  visible: boolean;
  /**
   * Runs when the sheet is dismissed, and by itself neither clears nor applies a choice.
   */
  onClose: () => void;
  onClear: () => void;
  onApply: () => void;
  children: ReactNode;
}

/** Holds the choices that narrow a list, which take effect with Apply. */
export function FilterSheet({ visible, onClose, onClear, onApply, children }: FilterSheetProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet isOpen={visible} onDismiss={onClose}>
      <BottomSheetHeader title={t('transaction.filter.filters')} />
      <BottomSheetBody>
        <Box padding={['spacing.3', 'spacing.7']}>{children}</Box>
      </BottomSheetBody>
      <BottomSheetFooter>
        <Box flexDirection="row" gap="spacing.4">
          <Box flex={1}>
            <Button
              variant="secondary"
              isFullWidth
              onClick={onClear}
              testID={testId('txn-clear-btn')}
            >
              {t('transaction.filter.clear')}
            </Button>
          </Box>
          <Box flex={1}>
            <Button isFullWidth onClick={onApply} testID={testId('txn-apply-btn')}>
              {t('transaction.filter.apply')}
            </Button>
          </Box>
        </Box>
      </BottomSheetFooter>
    </BottomSheet>
  );
}
