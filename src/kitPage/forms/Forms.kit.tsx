/*
 * Collects the form examples: a whole page inside an AppFrame, picker boxes in four looks, and a
 * field that looks up its answer. One SnackbarProvider wraps them all.
 */
import { View } from '#/quarl/old/View';
import { SnackbarProvider } from '#/shared/components/snackbar/SnackbarProvider';
import { PickerBox } from '#/shared/forms/PickerBox';
import { AppFrame } from '../AppFrame';
import { Example } from '../Example';
import { LookupForm } from './LookupForm';
import { OtherPage } from './OtherPage';
import { Shop } from './Shop';

/**
 * The keys of screens are route names, and the button in Shop that opens another page relies on
 * finding OtherPage here. The picker boxes get no handler, since they show looks alone.
 */
export default function Forms() {
  return (
    <SnackbarProvider>
      <Example title="A page with every field" direction="column">
        <View height="760px">
          <AppFrame screens={{ GstinUpdate: Shop, WebView: OtherPage }} />
        </View>
      </Example>
      <Example title="Filled from a sheet" direction="column">
        <PickerBox label="Category" helpText="What you sell most of" />
        <PickerBox label="Category" text="Grocery" />
        <PickerBox label="Category" errorText="Choose a category" />
        <PickerBox label="Category" text="Grocery" disabled />
      </Example>
      <Example title="Texts that the server knows more about" direction="column">
        <LookupForm />
      </Example>
    </SnackbarProvider>
  );
}
