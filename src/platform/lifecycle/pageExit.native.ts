/** A phone closes an app without asking it. */
export const askBeforeExit = () => () => {};
