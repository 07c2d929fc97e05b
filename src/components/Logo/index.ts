export { LogoMark } from './LogoMark';
export { TavelmiraLogo } from './TavelmiraLogo';
export { VornaLogo } from './VornaLogo';
export { Wordmark } from './Wordmark';
