import { askStandIn } from './standIns';

let answer: Promise<string> | undefined;

/** Under which name the attribution service knows this installation. Every event asks for it. */
export function getAttributionId() {
  answer ??= askStandIn('attributionId', '');
  return answer;
}
