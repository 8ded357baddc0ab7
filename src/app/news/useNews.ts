import { useEffect, useSyncExternalStore } from 'react';
import { dropNews, findNews } from '#/core/news/news';
import { appStore } from '#/core/store/appStore';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';

/**
 * Tells whoever is in the app how things ended that they have asked for elsewhere: one after the
 * other, each until it's closed.
 */
export function useNews() {
  const { show, isVisible } = useSnackbar();
  const news = useSyncExternalStore(appStore.subscribe, findNews);

  useEffect(() => {
    if (!news || isVisible) return;
    const { title, variant } = news;
    dropNews(news);
    show({ title, variant, autoHide: false, outlivesScreen: true, onClose: () => {} });
  }, [news, isVisible, show]);
}
