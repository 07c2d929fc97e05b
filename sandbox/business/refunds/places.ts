/*
 * Builds the fixed lists of states, cities, pharmacies and banks that refund input is checked
 * against. Everything is computed once, when the module loads, and each step needs the one before:
 * `states` and `cities` come from `map`, and `pharmacies` looks its towns up in `cities`. The
 * order of these constants therefore matters.
 */
import { stores } from '../statement/catalogue';

/** All states by abbreviation, with their names and the cities that have pharmacies. */
const map: Record<string, [name: string, ...cities: string[]]> = {
  AC: ['Acre', 'Rio Branco'],
  AL: ['Alagoas', 'Maceió'],
  AP: ['Amapá', 'Macapá'],
  AM: ['Amazonas', 'Manaus'],
  BA: ['Bahia', 'Feira de Santana', 'Ilhéus', 'Salvador', 'Vitória da Conquista'],
  CE: ['Ceará', 'Fortaleza', 'Juazeiro do Norte', 'Sobral'],
  DF: ['Distrito Federal', 'Brasília'],
  ES: ['Espírito Santo', 'Vila Velha', 'Vitória'],
  GO: ['Goiás', 'Anápolis', 'Goiânia'],
  MA: ['Maranhão', 'São Luís'],
  MT: ['Mato Grosso', 'Cuiabá'],
  MS: ['Mato Grosso do Sul', 'Campo Grande'],
  MG: ['Minas Gerais', 'Belo Horizonte', 'Contagem', 'Juiz de Fora', 'Ouro Preto', 'Uberlândia'],
  PA: ['Pará', 'Belém', 'Santarém'],
  PB: ['Paraíba', 'Campina Grande', 'João Pessoa'],
  PR: ['Paraná', 'Curitiba', 'Londrina', 'Maringá'],
  PE: ['Pernambuco', 'Caruaru', 'Olinda', 'Recife'],
  PI: ['Piauí', 'Teresina'],
  RJ: ['Rio de Janeiro', 'Niterói', 'Petrópolis', 'Rio de Janeiro', 'Volta Redonda'],
  RN: ['Rio Grande do Norte', 'Mossoró', 'Natal'],
  RS: ['Rio Grande do Sul', 'Caxias do Sul', 'Pelotas', 'Porto Alegre'],
  RO: ['Rondônia', 'Porto Velho'],
  RR: ['Roraima', 'Boa Vista'],
  SC: ['Santa Catarina', 'Blumenau', 'Florianópolis', 'Joinville'],
  SP: [
    'São Paulo',
    ...['Americana', 'Araraquara', 'Barueri', 'Bauru', 'Botucatu', 'Campinas', 'Diadema', 'Franca'],
    ...['Guarulhos', 'Indaiatuba', 'Jundiaí', 'Limeira', 'Marília', 'Osasco', 'Piracicaba'],
    ...['Presidente Prudente', 'Ribeirão Preto', 'Santo André', 'Santos', 'São Bernardo do Campo'],
    ...['São Carlos', 'São José do Rio Preto', 'São José dos Campos', 'São Paulo', 'Sorocaba'],
  ],
  SE: ['Sergipe', 'Aracaju'],
  TO: ['Tocantins', 'Palmas'],
};

/**
 * Ids are positions in `map`, so AC is 1 and SP is 25. A state inserted in the middle shifts the
 * ids of all that follow, and those of their cities.
 */
export const states = Object.entries(map).map(([abbrev, [name]], at) => ({
  id: String(at + 1),
  abbrev,
  name,
}));

/**
 * `slice(1)` skips the state's own name. The id joins the state's id and the city's position in
 * three digits: Campinas, sixth in SP, is 25006.
 */
export const cities = states.flatMap((state) =>
  (map[state.abbrev] ?? []).slice(1).map((name, at) => ({
    id: `${state.id}${String(at + 1).padStart(3, '0')}`,
    name,
    stateAbbrev: state.abbrev,
    state,
  })),
);

export const pharmacies = [
  ...Object.values(stores).map(({ id, cnpj, companyName, location }) =>
    pharmacy(id, cnpj, companyName, location.neighborhood, 'SP', 'Campinas'),
  ),
  pharmacy('3205', '30418772000109', 'DROGARIA LARGO DO MACHADO', 'CATETE', 'RJ', 'Rio de Janeiro'),
];

export type Pharmacy = ReturnType<typeof pharmacy>;

function pharmacy(
  id: string,
  cnpj: string,
  name: string,
  neighborhood: string,
  uf: string,
  town: string,
) {
  // Name and state must both match exactly, capitals and accents included. A town that is not in
  // `map` gives a null city, not an error.
  const city = cities.find(({ name: found, stateAbbrev }) => found === town && stateAbbrev === uf);
  const document = { code: cnpj, type: 'CNPJ' };
  return { id, name, neighborhood, phone: null, validated: true, document, city: city ?? null };
}

/**
 * Codes are strings because leading zeros count: `readAccount` finds '001' but not '1'.
 */
export const banks = [
  ['001', 'Banco do Planalto'],
  ['033', 'Banco Santa Helena'],
  ['104', 'Caixa Popular'],
  ['237', 'Banco Bandeirante do Sul'],
  ['260', 'Lilás Pagamentos'],
  ['341', 'Banco Itaberaba'],
  ['748', 'Cooperativa de Crédito dos Trabalhadores da Indústria do Interior Paulista'],
].map(([code, name]) => ({ code, name, codeWithName: `${code} - ${name}` }));
