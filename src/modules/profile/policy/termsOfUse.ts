import { OPTIONAL_DATA, type TextBlock } from './types';

/** A provisional text. Replace all of it with the text that the legal department has approved. */
export const termsOfUse: readonly TextBlock[] = [
  { heading: 'Termos de uso' },
  'Estes termos regulam o uso do aplicativo.',
  'AO USAR O APLICATIVO, VOCÊ DECLARA QUE LEU E ACEITA ESTES TERMOS DE USO.',
  'Estes termos podem ser alterados. A versão em vigor está sempre disponível no aplicativo.',

  { heading: '1. Sobre o aplicativo e quem pode usá-lo' },
  '1.1. O aplicativo é destinado às pessoas que recebem um benefício administrado pela Tavelmira.',
  'Pessoas de 16 a 18 anos usam o aplicativo com a assistência dos pais ou responsáveis. Menores de 16 anos são representados por eles.',

  { heading: '2. Cadastro' },
  {
    lead: '2.1. Para se cadastrar, informe:',
    items: ['(i) nome completo;', '(ii) CPF;', '(iii) telefone;', '(iv) e-mail.', OPTIONAL_DATA],
  },
  {
    emphasis:
      '2.2. Você está ciente de que informações falsas ou alteradas são uma violação destes termos.',
  },
  'Se alguém tiver acesso à sua senha, troque-a imediatamente e avise a Tavelmira.',

  { heading: '3. Regras de uso do aplicativo' },
  {
    lead: '3.1. Você declara que:',
    items: [
      '(i) usa o aplicativo apenas para fins pessoais;',
      '(ii) não tenta acessar dados de outras pessoas;',
      '(iii) não prejudica o funcionamento do aplicativo.',
    ],
  },
  {
    lead: '3.2. Os documentos enviados devem:',
    items: [
      '(i) ser verdadeiros e legíveis;',
      '(ii) pertencer a você ou aos seus dependentes;',
      '(iii) estar relacionados ao benefício.',
    ],
  },

  { heading: '4. Direitos de propriedade intelectual' },
  '4.1. As marcas, os textos e as imagens do aplicativo são protegidos por lei e não podem ser copiados sem autorização.',

  { heading: '5. Limitação de responsabilidade' },
  '5.1. O APLICATIVO PODE FICAR INDISPONÍVEL POR MANUTENÇÃO OU POR FALHAS DE CONEXÃO. CADA ESTABELECIMENTO CREDENCIADO RESPONDE PELOS SEUS PRODUTOS E SERVIÇOS.',

  { heading: '6. Alteração e remoção de conteúdo' },
  '6.1. Os conteúdos do aplicativo podem ser alterados ou removidos a qualquer momento.',

  { heading: '7. Aplicações e funções' },
  '7.1. As funções disponíveis dependem do benefício que a sua empresa contratou.',

  { heading: '8. Vigência e encerramento do acesso' },
  '8.1. O acesso vale enquanto você tiver direito ao benefício e pode ser encerrado em caso de violação destes termos.',

  { heading: '9. Privacidade e proteção de dados pessoais' },
  '9.1. Os dados pessoais são tratados conforme a Política de Privacidade acima.',

  { heading: '10. Disposições gerais' },
  '10.1. Se uma parte destes termos for considerada inválida, as demais continuam em vigor.',
  '10.1.1. A tolerância a uma violação não representa renúncia a direitos.',

  { heading: '11. Lei aplicável e foro' },
  '11.1. Estes termos são regidos pelas leis do Brasil. O foro é o do domicílio do usuário.',
];
