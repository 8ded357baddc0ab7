/** While it is `opening`, the store's page is on its way. */
export type UpdatePhase = 'none' | 'offered' | 'opening' | 'downloading' | 'downloaded';

/** How far the user has got with a newer build, and what they can do about it. */
export type InAppUpdate = {
  phase: UpdatePhase;
  /** In per cent. */
  downloadProgress: number;
  download: () => void;
  install: () => void;
  remindLater: () => void;
};
