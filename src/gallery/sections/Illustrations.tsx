/*
 * Draws the logos, then one specimen for each entry of a lookup object of illustrations. An
 * illustration joins the gallery by being imported and added to that object; no markup has to
 * change.
 */
import {
  AllOk,
  BiometryIllustration,
  Boomerang,
  EmailSent,
  GirlChecked,
  GuyWithThumb,
  InviteSent,
  MulherCadastro,
  MulherGeometrica,
  NotFound,
  UpdateIllustration,
  VornaWoman,
} from '@/components/illustrations';
import { RuvoBackground } from '@/components/illustrations/RuvoBackground';
import {
  AppSlide,
  FormSlide,
  HomeSlide,
  MenuSlide,
  RegisterSlide,
  TermsSlide,
} from '@/components/illustrations/Slides';
import { LogoMark, TavelmiraLogo, VornaLogo } from '@/components/Logo';
import { theme } from '@/theme';
import { Specimen } from '../Specimen';

/**
 * The shorthand keys do three jobs: specimen name, React key and the title handed to the drawing.
 * Object.entries keeps the order written here, so moving a line moves its specimen.
 */
const illustrations = {
  MulherGeometrica,
  GuyWithThumb,
  NotFound,
  GirlChecked,
  EmailSent,
  AllOk,
  InviteSent,
  MulherCadastro,
  VornaWoman,
  UpdateIllustration,
  BiometryIllustration,
  Boomerang,
  RuvoBackground,
  AppSlide,
  MenuSlide,
  RegisterSlide,
  FormSlide,
  TermsSlide,
  HomeSlide,
};

/**
 * The logos stay out of the loop because it gives every entry the same width of 100% and height of
 * 270, while they need their own size or background.
 */
export const Illustrations = () => (
  <>
    <Specimen name="VornaLogo" background={theme.v2.palette.primaryBrand[600]}>
      <VornaLogo width={120} height={83} />
    </Specimen>
    <Specimen name="TavelmiraLogo, LogoMark">
      <TavelmiraLogo />
      <LogoMark />
    </Specimen>
    {Object.entries(illustrations).map(([name, Illustration]) => (
      <Specimen key={name} name={name}>
        <Illustration width="100%" height={270} title={name} />
      </Specimen>
    ))}
  </>
);
