/** Whether a build is older than the oldest one that may still be used. */
export function isUpdateRequired(minimumBuild: number, buildNumber: string) {
  return minimumBuild > Number.parseInt(buildNumber, 10);
}
