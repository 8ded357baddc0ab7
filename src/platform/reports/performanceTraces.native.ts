import { getPerformance, trace } from '@react-native-firebase/perf';
import { NativeModules } from 'react-native';
import { hasFirebase } from './firebase';
import type { PerformanceTraces } from './performanceTraces';

const running = new Map<string, ReturnType<typeof trace>>();

/** Measures what begins in the scripts. */
const tracesOfScripts: PerformanceTraces = {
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

/**
 * How long the app takes to start is measured from before its scripts run. That takes a native module
 * of the company's own, which has begun "first_time_to_be_interactive" by then.
 */
export const AppPerformanceTrackModule: PerformanceTraces | undefined =
  NativeModules.AppPerformanceTrackModule ?? tracesOfScripts;
