/*
 * Draws one row of a settings list, with an icon before the title and a chevron after it. The
 * press handler and the test id go to `ActionListItem` unchanged.
 */
import { ActionListItem } from '#/quarl/ActionList';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import type { OldIcon } from '#/quarl/icons/drawIcon';

type SettingsRowProps = { icon: OldIcon; title: string; onClick: () => void; testID?: string };

/** Leads to one of the settings. */
export function SettingsRow({ icon: Icon, title, ...row }: SettingsRowProps) {
  return (
    <ActionListItem
      {...row}
      title={title}
      value={title}
      leading={<Icon fill="shade.980" />}
      trailing={<ChevronRight fill="primary.900" />}
    />
  );
}
