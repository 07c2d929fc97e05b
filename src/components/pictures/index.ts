import slide1 from '../../../assets/images/slide-1.png';
import slide2 from '../../../assets/images/slide-2.png';
import slide3 from '../../../assets/images/slide-3.png';
import slide4 from '../../../assets/images/slide-4.png';
import slide5 from '../../../assets/images/slide-5.png';
import slide6 from '../../../assets/images/slide-6.png';
import slide7 from '../../../assets/images/slide-7.png';
import tavelmiraVornaLogo from '../../../assets/images/tavelmiraVornaLogo.png';
import vornaPhrase from '../../../assets/images/vornaPhrase.png';
import vornaWoman from '../../../assets/images/vornaWoman.png';

/** Pictures that scripts/draw/pictures.tsx makes from our drawings. */
export const pictures = {
  /** 200 × 138 */
  tavelmiraVornaLogo,
  /** 273 × 76 */
  vornaPhrase,
  /** 390 × 506 */
  vornaWoman,
  /** 360 × 310 each, the sixth 322 × 327 */
  slides: [slide1, slide2, slide3, slide4, slide5, slide6, slide7],
};
