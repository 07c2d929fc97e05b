export { BottomSheet } from './BottomSheet';
export { TapGuard } from './TapGuard';
