import { createRef, type RefObject } from 'react';
import type { HostInstance, ScrollView, View } from 'react-native';
import { dismissKeyboard } from '#/platform/input/keyboard';

export type FieldPlace = {
  name: string;
  /** The field with its label and message. */
  box: RefObject<View | null>;
  /** What takes the focus. */
  input: RefObject<View | null>;
};

/** What `compareDocumentPosition` answers for an element further on. */
const FOLLOWING = 4;
const ROOM_ABOVE = 24;

/**
 * React Native's types don't tell that views have `getBoundingClientRect`, on phones as in
 * browsers.
 */
const getElement = ({ current }: RefObject<View | ScrollView | null>) =>
  current as unknown as HostInstance | null;

/** The fields that a form shows at the moment, as they follow each other on the page. */
export class FieldList {
  readonly scrollArea = createRef<ScrollView>();
  readonly page = createRef<View>();
  private readonly fields = new Set<FieldPlace>();
  private typedIn?: FieldPlace;

  add(field: FieldPlace) {
    this.fields.add(field);
    return () => {
      this.fields.delete(field);
    };
  }

  getNames() {
    return [...this.fields].map(({ name }) => name);
  }

  enter(name: string) {
    this.typedIn = [...this.fields].find((field) => field.name === name);
  }

  leave() {
    this.typedIn = undefined;
  }

  /** Scrolls to the field with the focus, which the keyboard may cover when it opens. */
  keepTypedInView() {
    if (this.typedIn) this.show(this.typedIn);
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

  private sort() {
    return [...this.fields].sort((a, b) => {
      const [first, second] = [getElement(a.box), getElement(b.box)];
      return first && second && first.compareDocumentPosition(second) & FOLLOWING ? -1 : 1;
    });
  }

  private goTo(field: FieldPlace) {
    this.show(field);
    // Closes the keyboard, which a text field opens again at once and other fields don't need.
    dismissKeyboard();
    field.input.current?.focus();
  }

  private show({ box }: FieldPlace) {
    const [place, area, page] = [box, this.scrollArea, this.page].map((view) =>
      getElement(view)?.getBoundingClientRect(),
    );
    if (!place || !area || !page) return;
    if (place.top >= area.top && place.bottom <= area.bottom) return;
    const y = Math.max(0, place.top - page.top - ROOM_ABOVE);
    this.scrollArea.current?.scrollTo({ y, animated: false });
  }
}
