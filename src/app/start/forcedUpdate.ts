/** Whether a build is older than the minimum that the company still supports. */
export function isUpdateRequired(minimumBuild: number, buildNumber: string) {
  return minimumBuild > Number.parseInt(buildNumber, 10);
}
