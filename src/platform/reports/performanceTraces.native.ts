import { getPerformance, trace } from '@react-native-firebase/perf';
import { hasFirebase } from './firebase';
import type { PerformanceTraces } from './performanceTraces';

const running = new Map<string, ReturnType<typeof trace>>();

export const AppPerformanceTrackModule: PerformanceTraces | undefined = {
  startTrace(name) {
    if (!hasFirebase) return;
    const started = trace(getPerformance(), name);
    running.set(name, started);
    started.start();
  },
  stopTrace(name) {
    running.get(name)?.stop();
    running.delete(name);
  },
};
