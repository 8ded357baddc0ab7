import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { dropNews, findNews, subscribeToNews } from '#/core/news/news';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';

/**
 * Tells whoever is in the app how things ended that they have asked for elsewhere: the latest
 * first, each until it’s closed.
 */
export function useNews() {
  const { show } = useSnackbar();
  const news = useSyncExternalStore(subscribeToNews, findNews);

  const tell = useEffectEvent(() => {
    if (!news) return;
    const { id, title, variant } = news;
    return show({ title, variant, isStanding: true, onClose: () => dropNews(id) });
  });
  // `tell` returns what takes the news away: no other merchant may read them, and nobody at the lock.
  useEffect(() => tell(), [news]);
}
