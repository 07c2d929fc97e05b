/**
 * Holds the fixed Portuguese titles of the terms and privacy notice.
 */
export const TERMS_TITLE = 'Termos e condições de uso do cartão Ruvo +Saúde';
export const NOTICE_TITLE = 'Aviso de Privacidade Ruvo + Saúde, powered by Zenpo Saúde';
