export { hapticVibrate } from '#/platform/haptics';
