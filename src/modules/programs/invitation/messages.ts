/*
 * Holds the invitation's wording and the target of its main button, chosen by profile. The first
 * two profiles share the title, button and route in `discovery` and differ in their description,
 * while the third has texts of its own. Each text exists twice, once for the eye and once for
 * screen readers, so both forms must be changed together.
 */
import type { ProgramsTab } from '@/routes/programs';

export interface NudgeMessages {
  title: string;
  /** The title for screen readers. `descriptionText` is the same for the description. */
  titleText: string;
  /**
   * The runs are drawn one after the other: a string in the normal weight, an object in bold.
   * Spaces between runs must be part of the strings, as in 'Olá, ' before the name.
   */
  description: readonly (string | { bold: string })[];
  descriptionText: string;
  /** The screen that the main button opens. */
  route?: {
    screenName: 'programs';
    screenPatch: 'programs/index';
    initialTab: ProgramsTab;
  };
  buttonText: string;
}

/** Gives the invitation's texts for a profile. They are empty for an unknown profile. */
export function messagesOf(profile: string, firstName: string): NudgeMessages {
  switch (profile) {
    // The one profile whose texts use `firstName`.
    case 'PERFIL_1':
      return {
        ...discovery,
        description: [
          'Olá, ',
          { bold: firstName },
          '! Ative seu benefício\ne garanta descontos exclusivos em\nseus medicamentos.',
        ],
        descriptionText: `Olá, ${firstName}! Ative seu benefício e garanta descontos exclusivos em seus medicamentos.`,
      };
    case 'PERFIL_2':
      return {
        ...discovery,
        description: [
          'Você já comprou seus medicamentos.\nAtive o benefício e pague\nmenos nas próximas compras',
        ],
        descriptionText:
          'Você já comprou seus medicamentos. Ative o benefício e pague menos nas próximas compras.',
      };
    // Here the benefit is already active, so the button opens the tab with the active benefits
    // instead of the list of programmes.
    case 'PERFIL_3':
      return {
        title: 'Compre seus medicamentos\ncom mais facilidade!',
        titleText: 'Compre seus medicamentos com mais facilidade!',
        description: [
          'Seu benefício ',
          { bold: 'ORQUELO' },
          ' está ativo! Aproveite seus descontos sempre que precisar.',
        ],
        descriptionText:
          'Seu benefício ORQUELO está ativo! Aproveite seus descontos sempre que precisar',
        route: routeTo('benefits'),
        buttonText: 'Benefícios ativos',
      };
    // There is no route here, so the main button would only close the page.
    default:
      return { title: '', titleText: '', description: [], descriptionText: '', buttonText: '' };
  }
}

/**
 * `as const` keeps the literal types that `route` asks for. Without it, `screenName` would be a
 * plain string and would not fit.
 */
const routeTo = (initialTab: ProgramsTab) =>
  ({ screenName: 'programs', screenPatch: 'programs/index', initialTab }) as const;

/**
 * Calls `routeTo` while the module loads, so it must stay below it.
 */
const discovery = {
  title: 'Mais descontos pra você!\nAgora ficou mais fácil participar dos programas da indústria.',
  titleText:
    'Mais descontos pra você! Agora ficou mais fácil participar dos programas da indústria.',
  route: routeTo('programs'),
  buttonText: 'Ativar agora',
};
