import { createRef, type RefObject } from 'react';
import type { HostInstance, TextInput, View } from 'react-native';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { selectText } from '#/platform/input/selectText';
import type { FieldScroller } from './FieldScrollView';

type FieldPlace = {
  name: string;
  /** The field with its label and message. */
  box: RefObject<View | null>;
  /** What takes the focus. */
  input: RefObject<View | null>;
};

/** What `compareDocumentPosition` answers for an element further on. */
const FOLLOWING = 4;

const getElement = ({ current }: RefObject<View | null>) =>
  current as unknown as HostInstance | null;

/** The fields that a form shows at the moment, as they follow each other on the page. */
export class FieldList {
  readonly scroller = createRef<FieldScroller>();
  private readonly fields = new Set<FieldPlace>();

  add(field: FieldPlace) {
    this.fields.add(field);
    return () => {
      this.fields.delete(field);
    };
  }

  getNames() {
    return [...this.fields].map(({ name }) => name);
  }

  goToNext(name: string) {
    const fields = this.sort();
    const next = fields[fields.findIndex((field) => field.name === name) + 1];
    if (next) this.goTo(next);
    else dismissKeyboard();
  }

  goToFirst(isMeant: (name: string) => boolean) {
    const field = this.sort().find(({ name }) => isMeant(name));
    if (field) this.goTo(field);
  }

  selectText(name: string, text: string) {
    const field = [...this.fields].find((shown) => shown.name === name);
    selectText((field?.input.current ?? null) as TextInput | null, text);
  }

  private sort() {
    return [...this.fields].sort((a, b) => {
      const [first, second] = [getElement(a.box), getElement(b.box)];
      return first && second && first.compareDocumentPosition(second) & FOLLOWING ? -1 : 1;
    });
  }

  private goTo({ box, input }: FieldPlace) {
    this.scroller.current?.showField(box.current);
    // Closes the keyboard, which a text field opens again at once and other fields don't need.
    dismissKeyboard();
    input.current?.focus();
  }
}
