import { hapticVibrate } from '#/platform/device/haptics';
import { copyText } from '#/platform/otherApps/clipboard';
import { Copy } from '#/quarl/icons/Copy';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';

/** Copies a text, and says so once the device has taken it. */
export function useCopyWithNotice() {
  const { show } = useSnackbar();

  return (text: string, notice: string) => {
    const confirm = () => {
      hapticVibrate();
      show({ variant: 'positive', icon: Copy, title: notice });
    };
    copyText(text).then(confirm, () => {});
  };
}
