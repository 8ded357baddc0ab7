import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { useOpenWindow } from '#/platform/windows/openWindows';
import { useIsInFront } from '#/routes/useIsInFront';
import { useFailureSnackbar } from '../snackbar/useFailureSnackbar';

/**
 * A sheet that the start does without: it loads when it is first opened. Where it can't be
 * loaded, the next press tries again.
 */
export function lazySheet<Props extends { onClose: () => void }>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) {
  let loadedSheet: ComponentType<Props> | undefined;

  return function LazySheet(props: Props) {
    const { t } = useTranslation();
    const showFailure = useFailureSnackbar();
    const [Sheet, setSheet] = useState(() => loadedSheet);
    // No pop-up may come while the sheet loads, since the sheet would open over it.
    useOpenWindow(!Sheet);

    // Whoever has gone on meanwhile no longer expects the sheet, which would open over that screen.
    const isInFront = useIsInFront();
    const isOutdated = !Sheet && !isInFront;
    const close = useEffectEvent(() => props.onClose());
    useEffect(() => {
      if (isOutdated) close();
    }, [isOutdated]);

    const giveUp = useEffectEvent(() => {
      props.onClose();
      showFailure(t('snackbars.generalNegativeText'));
    });

    useEffect(() => {
      if (loadedSheet) return;
      let isOpen = true;
      load().then(
        (file) => {
          loadedSheet = file.default;
          if (isOpen) setSheet(() => file.default);
        },
        () => isOpen && giveUp(),
      );
      return () => {
        isOpen = false;
      };
    }, []);

    return Sheet && <Sheet {...props} />;
  };
}
