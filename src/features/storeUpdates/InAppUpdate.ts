export type UpdatePhase = 'none' | 'offered' | 'downloading' | 'downloaded';

/** How far the user has got with a newer build, and what they can do about it. */
export type InAppUpdate = {
  phase: UpdatePhase;
  /** In per cent. */
  downloadProgress: number;
  download: () => void;
  install: () => void;
  remindLater: () => void;
};
