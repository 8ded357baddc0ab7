import { useEffect, useRef, useSyncExternalStore } from 'react';
import { dropNews, findNews, markAsTold } from '#/core/news/news';
import { appStore } from '#/core/store/appStore';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';

/**
 * Tells whoever is in the app how things ended that they have asked for elsewhere: one after the
 * other, each until it's closed. What a screen says meanwhile goes first.
 */
export function useNews() {
  const { show, isFree } = useSnackbar();
  const takeAway = useRef(() => {});
  const news = useSyncExternalStore(appStore.subscribe, findNews);

  useEffect(() => {
    if (!news || !isFree) return;
    const { title, variant } = news;
    markAsTold(news);
    takeAway.current = show({
      title,
      variant,
      autoHide: false,
      outlivesScreen: true,
      onClose: () => dropNews(news),
    });
  }, [news, isFree, show]);

  // The news must not stay for another merchant, nor over the lock.
  useEffect(() => () => takeAway.current(), [news]);
}
