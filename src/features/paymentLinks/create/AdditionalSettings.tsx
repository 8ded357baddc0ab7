/*
 * Shows the optional settings of a payment link under a header that folds them away: partial
 * payment, reference ID, expiry date and internal notes. The values belong to the parent's form
 * and are changed by actions sent through `dispatch`; whether the section is open is also kept by
 * the parent. The one state held here is the first day on offer, which doubles as the sign that
 * the calendar is open. Actions that bring or remove a row pass through `change`, which animates
 * the layout, while typing and the switch dispatch directly.
 */
import { type Dispatch, type ReactNode, useState } from 'react';
import { LayoutAnimation, Pressable, StyleSheet } from 'react-native';
import { getExpiryDisplayDateFormat } from '#/core/formats/dates';
import type { PaymentLinkForm } from '#/graphql/PaymentLinkForm';
import { useTranslation } from '#/i18n/i18n';
import { IconButton } from '#/quarl/IconButton';
import { ChevronDown } from '#/quarl/icons/ChevronDown';
import { ChevronUp } from '#/quarl/icons/ChevronUp';
import { TrashIcon } from '#/quarl/icons/Trash';
import { Switch } from '#/quarl/old/Switch';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { DatePicker } from '#/shared/components/dates/DatePicker';
import { Divider } from '#/shared/components/rows/Divider';
import { getPeriod } from '#/shared/lists/period';
import { testId } from '#/shared/theme/testIds';
import { AddLink } from './AddLink';
import { InternalNotes } from './InternalNotes';
import type { FormAction } from './paymentLinkForm';

interface AdditionalSettingsProps {
  /**
   * Read here, never written: an edit shows up only once the parent passes a new form down.
   */
  form: PaymentLinkForm;
  dispatch: Dispatch<FormAction>;
  isExpanded: boolean;
  onToggle: () => void;
  trackUse: (objectName: string, actionName: string) => void;
}

/**
 * The label takes up the free width and so pushes the control to the right edge. The minimum
 * height keeps a row from collapsing when it has no control, as happens to the notes row once a
 * note exists.
 */
function SettingRow({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View flexDirection="row" alignItems="center" gap={2} minHeight="52px">
      <Text style={styles.label}>{label}</Text>
      {children}
    </View>
  );
}

export function AdditionalSettings(props: AdditionalSettingsProps) {
  const { form, dispatch, isExpanded, onToggle, trackUse } = props;
  const { t } = useTranslation();
  const ring = useFocusRing();
  /** The first day that can be chosen, from when the calendar opens until it closes. */
  const [firstDay, setFirstDay] = useState<Date>();

  /** Rows come and go smoothly. */
  const change = (action: FormAction) => {
    // This has to stand before the dispatch, because it applies to the next layout change, and the
    // dispatch is what causes that change.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    dispatch(action);
  };

  // Goes past `change`, since the switch adds and removes no row and there is nothing to animate.
  const togglePartialPayments = (isOn: boolean) => {
    dispatch({ type: 'SET_PARTIAL_PAYMENTS', value: isOn });
    trackUse('Partial Payment', 'Toggled');
  };

  const addReferenceId = () => {
    // The row below chooses between the link and the text field by testing `referenceId` for
    // `undefined`. That is why adding sends a value although nothing has been typed yet, while
    // deleting sends none.
    change({ type: 'SET_REFERENCE_ID', value: '' });
    trackUse('Add Reference Id', 'Clicked');
  };

  const deleteReferenceId = () => {
    change({ type: 'SET_REFERENCE_ID' });
    trackUse('Delete Reference Id', 'Clicked');
  };

  const addExpiryDate = () => {
    // The day is taken afresh at each opening, so a page left open past midnight does not offer
    // the day before. Nothing is dispatched yet: closing the calendar without a choice leaves the
    // form as it was.
    setFirstDay(new Date());
    trackUse('Add Expiry Date', 'Clicked');
  };

  const deleteExpiryDate = () => {
    // The row tests `expireBy` for truthiness, not for `undefined` as the reference ID does, so no
    // value and `null` both bring the link back.
    change({ type: 'SET_EXPIRE_BY' });
    trackUse('Delete Expiry Date', 'Clicked');
  };

  // A `null` from the calendar is passed on like a day, and the row then counts as having no date.
  // Clearing `firstDay` closes the calendar, whose visibility hangs on that state alone.
  const handleDateChange = (day: string | null) => {
    change({ type: 'SET_EXPIRE_BY', value: day });
    setFirstDay(undefined);
    trackUse('Expiry Date', 'Selected');
  };

  const addNote = () => {
    trackUse('Add Internal notes', 'Clicked');
    // The id is the current time in milliseconds, as text. It serves as the card's key in the list
    // and names the note to be deleted, so it has to differ from note to note and stay the same
    // while the note is edited.
    change({ type: 'ADD_NOTE', value: { title: '', description: '', id: String(Date.now()) } });
  };

  // The notes row keeps its label at all times but its link only while there are no notes; after
  // that `InternalNotes` offers its own link, which calls the same `addNote`. The calendar stands
  // outside the folding part, so its visibility does not depend on `isExpanded`.
  return (
    <View padding={[2, 3, 0]}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onPress={onToggle}
        style={[styles.header, ring]}
        testID={testId('pl-create-additional-details-accordion')}
      >
        <View flexDirection="row" alignItems="center" gap={2}>
          <Text weight="bold" style={styles.label}>
            {t('createPaymentLink.additionalDetails')}
          </Text>
          {isExpanded ? <ChevronUp fill="shade.950" /> : <ChevronDown fill="shade.950" />}
        </View>
        {!isExpanded && (
          <Text
            size="xsmall"
            color="shade.960"
            testID={testId('pl-create-additional-details-accordion-subtitle')}
          >
            {t('createPaymentLink.additionalDetailsSubTitle')}
          </Text>
        )}
      </Pressable>

      {isExpanded && (
        <View testID={testId('pl-create-accordion-container')}>
          <Divider color="shade.920" />
          <SettingRow label={t('createPaymentLink.partialPayment')}>
            <Switch
              on={form.isPartiallyPayable}
              onChange={togglePartialPayments}
              accessibilityLabel={t('createPaymentLink.partialPayment')}
              testID={testId('pl-create-partial-payment-switch')}
            />
          </SettingRow>

          <Divider color="shade.920" />
          {form.referenceId === undefined ? (
            <SettingRow label={t('createPaymentLink.referenceId')}>
              <AddLink
                what={t('createPaymentLink.referenceId')}
                onClick={addReferenceId}
                testID={testId('pl-create-add-reference-id-link')}
              />
            </SettingRow>
          ) : (
            <View flexDirection="row" alignItems="flex-end" gap={1} padding={[1.5, 0]}>
              <View flex={1}>
                <TextInput
                  autoFocus
                  label={t('createPaymentLink.referenceId')}
                  value={form.referenceId}
                  onChange={(value) => dispatch({ type: 'SET_REFERENCE_ID', value })}
                  testID={testId('pl-create-reference-id-input')}
                />
              </View>
              <IconButton
                icon={TrashIcon}
                accessibilityLabel="Remove reference ID"
                onClick={deleteReferenceId}
              />
            </View>
          )}

          <Divider color="shade.920" />
          {form.expireBy ? (
            <View flexDirection="row" alignItems="center" gap={1} padding={[1, 0]}>
              <View flex={1}>
                <Text size="small" color="shade.960">
                  {t('createPaymentLink.expiryDate')}
                </Text>
                <Text>{getExpiryDisplayDateFormat(getPeriod(form.expireBy).toDate)}</Text>
              </View>
              <IconButton
                icon={TrashIcon}
                accessibilityLabel="Remove expiry date"
                onClick={deleteExpiryDate}
              />
            </View>
          ) : (
            <SettingRow label={t('createPaymentLink.expiryDate')}>
              <AddLink what={t('createPaymentLink.expiryDate')} onClick={addExpiryDate} />
            </SettingRow>
          )}

          <Divider color="shade.920" />
          <SettingRow label={t('createPaymentLink.internalNotes')}>
            {form.notes.length === 0 && (
              <AddLink
                what={t('createPaymentLink.internalNotes')}
                onClick={addNote}
                testID={testId('pl-create-add-note')}
              />
            )}
          </SettingRow>
          {form.notes.length > 0 && (
            <InternalNotes
              notes={form.notes}
              dispatch={dispatch}
              onAdd={addNote}
              onDelete={(id) => change({ type: 'DELETE_NOTE', value: id })}
            />
          )}
        </View>
      )}

      <DatePicker
        visible={firstDay !== undefined}
        defaultValue={form.expireBy}
        range={{ min: firstDay }}
        onChange={handleDateChange}
        onClose={() => setFirstDay(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingVertical: 12 },
  label: { flex: 1 },
});
