import { OPTIONAL_DATA, type TextBlock } from './types';

/** A provisional text. Replace all of it with the text that the legal department has approved. */
export const privacyPolicy: readonly TextBlock[] = [
  'Este aplicativo é desenvolvido e mantido pela Tavelmira, identificada nos documentos do benefício que a sua empresa oferece.',
  'Esta política explica quais dados pessoais o aplicativo coleta, para que eles servem e com quem são compartilhados.',
  'AO USAR O APLICATIVO, VOCÊ DECLARA QUE LEU E ACEITA ESTA POLÍTICA DE PRIVACIDADE.',
  'Esta política pode ser alterada. A versão em vigor está sempre disponível no aplicativo.',

  { heading: '1. Sobre o aplicativo' },
  '1.1 A Tavelmira administra os benefícios que a sua empresa oferece a você e aos seus dependentes.',
  '1.2 No aplicativo você consulta saldos e extratos, encontra a rede credenciada e envia documentos.',
  '1.3 O uso do aplicativo é individual. Não compartilhe a sua senha.',

  { heading: '2. Como e para que os dados são coletados' },
  '2.1 Os dados são coletados das formas descritas a seguir.',
  { heading: 'a) Diretamente, pelo que você informa' },
  {
    lead: 'Para criar uma conta, são necessários:',
    items: ['(i) nome completo;', '(ii) CPF;', '(iii) telefone;', '(iv) e-mail.', OPTIONAL_DATA],
  },
  'Se você entrar com a conta de outro serviço, recebemos os dados que você autorizar nesse serviço.',
  'Também guardamos o que você informa nos canais de atendimento.',
  'Você é responsável pela exatidão dos dados que informa.',
  {
    lead: 'Esses dados servem para:',
    items: [
      '(i) identificar você e proteger a sua conta;',
      '(ii) administrar o seu benefício;',
      '(iii) responder às suas solicitações.',
    ],
  },
  { heading: 'b) Automaticamente, pelos dados de navegação' },
  'O aplicativo pode usar cookies e web beacons.',
  {
    lead: 'Esses dados servem para:',
    items: ['(i) manter o aplicativo seguro;', '(ii) entender e melhorar o uso do aplicativo.'],
  },
  { heading: 'c) Automaticamente, pelos dados de localização' },
  {
    lead: 'Com a sua permissão, a localização do aparelho serve para:',
    items: ['(i) mostrar os estabelecimentos perto de você;', '(ii) calcular as distâncias.'],
  },
  { heading: 'd) Diretamente, com a sua autorização' },
  'Receitas e documentos de reembolso são coletados quando você os envia.',
  { heading: 'e) Direta ou indiretamente, por outras empresas' },
  'Uma ferramenta de análise de outra empresa mede o uso do aplicativo.',
  '2.2 Os dados são usados apenas para as finalidades descritas nesta política.',

  { heading: '3. Com quem os dados pessoais são compartilhados' },
  '3.1 Os dados podem ser compartilhados com a sua empresa, com os estabelecimentos credenciados, com prestadores de serviço que apoiam o aplicativo e com autoridades, quando a lei exigir.',

  { heading: '4. Armazenamento dos dados pessoais' },
  '4.1 Os dados são guardados enquanto forem necessários para as finalidades desta política.',
  '4.2 Alguns dados são guardados por mais tempo quando a lei exige.',
  '4.3 Depois disso, os dados são excluídos ou tornados anônimos.',

  { heading: '5. Direitos do titular dos dados' },
  '5.1 Você pode pedir a confirmação do tratamento, o acesso, a correção, a portabilidade e a exclusão dos seus dados, além de revogar o seu consentimento.',
  'Em caso de dúvidas, fale com a Tavelmira pelos canais de atendimento do aplicativo.',
];
