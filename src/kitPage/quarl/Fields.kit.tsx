/*
 * Shows the kit's text field in its outlined and filled variants, with the messages, icons,
 * prefixes and types it can take. The samples are given as default values without a change
 * handler, so what is typed stays out of this section's state. Just the password field is wired to
 * state here.
 */
import { useState } from 'react';
import { Eye } from '#/quarl/icons/Eye';
import { EyeOff } from '#/quarl/icons/EyeOff';
import { Search } from '#/quarl/icons/Search';
import { TextInput } from '#/quarl/old/TextInput';
import { Example } from '../Example';

/**
 * The filled search field has no visible label, so accessibilityLabel names it. The two multiline
 * fields show both ends: one empty with a placeholder, one with a text too long for a single line.
 */
export default function Fields() {
  // Three props follow this flag and must change together. While false, the type is "password",
  // the icon is Eye and its label "Show password"; a click makes them "text", EyeOff and "Hide
  // password". The label tells what the next click does, not the present state.
  const [isPasswordShown, setIsPasswordShown] = useState(false);
  return (
    <>
      <Example title="Outlined" direction="column">
        <TextInput label="Mobile number or email ID" placeholder="asha@example.com" type="email" />
        <TextInput label="With help" helpText="As on your bank statement" defaultValue="Asha Rao" />
        <TextInput label="With an error" errorText="Invalid email ID" defaultValue="asha@" />
        <TextInput label="With a success" successText="Verified" defaultValue="KESB0000123" />
        <TextInput label="Disabled" disabled defaultValue="Can't be changed" />
        <TextInput
          label="Password"
          type={isPasswordShown ? 'text' : 'password'}
          defaultValue="a long secret"
          iconRight={isPasswordShown ? EyeOff : Eye}
          iconRightLabel={isPasswordShown ? 'Hide password' : 'Show password'}
          onIconRightClick={() => setIsPasswordShown(!isPasswordShown)}
        />
        <TextInput label="Price" type="number" prefix="₹" suffix="per month" defaultValue="499" />
        <TextInput label="Notes" multiline placeholder="What is it for?" />
        <TextInput
          label="Notes that grow"
          multiline
          defaultValue="Handloom stole, indigo, to be sent with the two cushion covers that were out of stock last week. Gift wrap, no invoice in the parcel."
        />
      </Example>
      <Example title="Filled" direction="column">
        <TextInput
          variant="filled"
          accessibilityLabel="Search"
          iconLeft={Search}
          placeholder="Search"
        />
        <TextInput variant="filled" label="With an error" errorText="Required" />
      </Example>
    </>
  );
}
