export { useFreeFront, useInFront, whenFree } from './front';
export { Layer } from './Layer';
export { LayerHost } from './LayerHost';
export { ScreenModal } from './ScreenModal';
export { isSessionOver, screenChanged, tabListeners } from './screenChanges';
export { TapGuard } from './TapGuard';
export { areTapsHeld, holdTaps } from './taps';
