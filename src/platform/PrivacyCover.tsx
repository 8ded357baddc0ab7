import { ModalWindow } from './ModalWindow';

/** Hides the whole app, and keeps the keyboard and Back from reaching it. */
export function PrivacyCover({ color }: { color: string }) {
  return (
    <ModalWindow visible backdropColor={color}>
      {null}
    </ModalWindow>
  );
}
