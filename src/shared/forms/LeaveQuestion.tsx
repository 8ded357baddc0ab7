/*
 * Asks whether to stay with a form or to leave it, and hands the answer to its owner. It keeps no
 * state: neither answer hides the dialog here, so the owner has to change `visible` in `onStay`
 * and `onLeave`.
 */
import { useTranslation } from '#/i18n/i18n';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';
import { testId } from '#/shared/theme/testIds';

type LeaveQuestionProps = { visible: boolean; onStay: () => void; onLeave: () => void };

/** Asked before a form goes with what was typed into it. */
export function LeaveQuestion({ visible, onStay, onLeave }: LeaveQuestionProps) {
  const { t } = useTranslation();
  return (
    <QuestionDialog
      visible={visible}
      question={t('createPaymentLink.goBackModalHeading')}
      explanation={t('createPaymentLink.goBackModalSubHeading')}
      mainAnswer={{
        label: t('createPaymentLink.goBackModalStay'),
        onClick: onStay,
        testID: testId('pl-create-stay-button'),
      }}
      otherAnswer={{
        label: t('createPaymentLink.goBackModalLeave'),
        onClick: onLeave,
        testID: testId('pl-create-leave-button'),
      }}
    />
  );
}
