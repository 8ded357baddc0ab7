export type PerformanceTraces = {
  startTrace(name: string): void;
  stopTrace(name: string): void;
};

/** Only the phones' builds bring the module that measures traces. */
export const AppPerformanceTrackModule: PerformanceTraces | undefined = undefined;
