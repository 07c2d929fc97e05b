/** A group of medicines for which a card pays the same part. */
export type Group = keyof typeof rules;

/**
 * What a card pays for one group of medicines. Products hand this object out unchanged as their
 * purchaseInfo, so its field names are part of the answer.
 */
interface Rules {
  /**
   * False only for the excluded group, whose allowances stay at the default of 0.
   */
  allowedToBuy: boolean;
  /**
   * When this is true, allowanceWithoutPrescription stays 0, as in the prescribed and controlled
   * groups.
   */
  mustHavePrescription: boolean;
  /**
   * The part of the price that is paid with a prescription, in percent from 0 to 100. Fractions
   * occur, such as 62.5, so it must not be treated as a whole number.
   */
  allowance: number;
  /**
   * The same for a purchase without a prescription. In the table below it is never higher than
   * allowance, and for everyday medicines both are 20, so a prescription makes no difference
   * there.
   */
  allowanceWithoutPrescription: number;
  /**
   * A sentence in Portuguese to be shown to people, not a code. Null when the group has nothing to
   * say about it.
   */
  CID: string | null;
}

/**
 * The keys of this object are the source of the Group type, so a new group starts here and can
 * then be used in the list of medicines. With satisfies the values are checked while the exact
 * keys are kept. A type annotation of Record<string, Rules | null> would turn Group into plain
 * string, and a misspelt group would no longer be noticed.
 */
export const rules = {
  /** Medicines that people take for years. The company pays most of the price. */
  lasting: rule({ allowance: 80, allowanceWithoutPrescription: 30 }),
  diabetes: rule({
    allowance: 100,
    allowanceWithoutPrescription: 37.5,
    CID: 'Desconto maior para receitas com CID E10 a E14.',
  }),
  /** Medicines that need a prescription. */
  prescribed: rule({ mustHavePrescription: true, allowance: 50 }),
  controlled: rule({
    mustHavePrescription: true,
    allowance: 62.5,
    CID: 'Informe o CID na receita.',
  }),
  everyday: rule({ allowance: 20, allowanceWithoutPrescription: 20 }),
  excluded: rule({ allowedToBuy: false }),
  /** New medicines, for which the gateway has no rules yet. */
  unknown: null,
} satisfies Record<string, Rules | null>;

/**
 * Fills in what a group leaves out: buying is allowed, no prescription is needed and nothing is
 * paid. The differences are spread last so that they win. For example, a prescription with an
 * allowance of 50 gives allowedToBuy true, mustHavePrescription true, 50, 0 and no CID text. It
 * has to remain a function declaration, because rules calls it further up, before a const would
 * have its value.
 */
function rule(differences: Partial<Rules>): Rules {
  return {
    allowedToBuy: true,
    mustHavePrescription: false,
    allowance: 0,
    allowanceWithoutPrescription: 0,
    CID: null,
    ...differences,
  };
}

/**
 * One line of the text below. The catalogue makes several products of it: for each pack one under
 * the brand name and one or two generics.
 */
interface Medicine {
  /**
   * Becomes the name of the generics, in capitals, and the name of the active principle of all
   * products of this line, the branded ones included.
   */
  substance: string;
  /** The brand name of the first maker. */
  brand: string;
  /**
   * The order counts, because the catalogue derives product ids from the position of a pack: line
   * * 20 + position * 3 + copy. The second pack of the second medicine has number 23 and, under
   * its brand, the id 40023. Six packs fit on a line, up to number 17. The numbers of a seventh
   * would run into those of the next medicine.
   */
  packs: string[];
}

/** Substance, brand and packs. Brands and makers are invented. */
const lines: [Group, string][] = [
  [
    'lasting',
    `
    Losartana potássica | Losajara | 50 mg c/30 comprimidos; 50 mg emb. econômica c/60 comprimidos; 100 mg c/30 comprimidos
    Losartana potássica + hidroclorotiazida | Losajara Duo | 50 mg + 12,5 mg c/30 comprimidos; 100 mg + 25 mg c/30 comprimidos
    Enalapril | Enaluna | 10 mg c/30 comprimidos; 20 mg c/30 comprimidos
    Captopril | Captolume | 25 mg c/30 comprimidos
    Atenolol | Atenovale | 25 mg c/30 comprimidos; 50 mg c/30 comprimidos
    Anlodipino | Anlobela | 5 mg c/30 comprimidos; 10 mg c/30 comprimidos
    Valsartana | Valsoria | 80 mg c/30 comprimidos; 160 mg c/30 comprimidos
    Hidroclorotiazida | Tiazimar | 25 mg c/30 comprimidos
    Furosemida | Furolinda | 40 mg c/20 comprimidos
    Espironolactona | Espirovita | 25 mg c/30 comprimidos; 50 mg c/30 comprimidos
    Carvedilol | Carvejá | 6,25 mg c/30 comprimidos; 25 mg c/30 comprimidos
    Propranolol | Propravento | 40 mg c/30 comprimidos
    Sinvastatina | Sinvajara | 20 mg c/30 comprimidos; 40 mg c/30 comprimidos
    Atorvastatina cálcica | Atorvale | 20 mg c/30 comprimidos; 40 mg c/30 comprimidos
    Rosuvastatina cálcica | Rosulume | 10 mg c/30 comprimidos; 20 mg c/30 comprimidos
    Levotiroxina sódica | Tirobela | 25 mcg c/30 comprimidos; 50 mcg c/30 comprimidos; 100 mcg c/30 comprimidos
    Clopidogrel | Clopimar | 75 mg c/28 comprimidos
    Alopurinol | Alopurinda | 100 mg c/30 comprimidos; 300 mg c/30 comprimidos
    Salbutamol | Salbuvento | 100 mcg, aerossol c/200 doses
    Budesonida | Budenasal | 32 mcg, spray nasal c/120 doses; 64 mcg, spray nasal c/120 doses
    Formoterol + budesonida | Respirela | 12 mcg + 400 mcg c/60 cápsulas e inalador
    Latanoprosta | Latanolhar | 50 mcg/ml, colírio c/2,5 ml`,
  ],
  [
    'diabetes',
    `
    Metformina | Glicoveta | 500 mg c/30 comprimidos; 850 mg c/30 comprimidos; 850 mg emb. econômica c/60 comprimidos
    Metformina XR | Glicoveta XR | 500 mg c/30 comprimidos de liberação prolongada; 750 mg c/30 comprimidos de liberação prolongada
    Glibenclamida | Glibenora | 5 mg c/30 comprimidos
    Gliclazida | Glicazela | 30 mg c/30 comprimidos de liberação prolongada; 60 mg c/30 comprimidos de liberação prolongada
    Dapagliflozina | Dapaluna | 10 mg c/30 comprimidos
    Sitagliptina | Sitavale | 50 mg c/28 comprimidos; 100 mg c/28 comprimidos
    Insulina humana NPH | Insuliva N | 100 UI/ml, frasco c/10 ml
    Insulina glargina | Glarginela | 100 UI/ml, caneta c/3 ml`,
  ],
  [
    'prescribed',
    `
    Amoxicilina | Amoxibrisa | 500 mg c/21 cápsulas; 250 mg/5 ml, suspensão c/150 ml
    Amoxicilina + clavulanato de potássio | Amoxibrisa Clav | 875 mg + 125 mg c/14 comprimidos; 400 mg + 57 mg/5 ml, suspensão c/70 ml
    Azitromicina | Azitrovela | 500 mg c/3 comprimidos; 500 mg c/5 comprimidos; 200 mg/5 ml, suspensão c/15 ml
    Cefalexina | Cefalinda | 500 mg c/8 cápsulas; 500 mg c/40 cápsulas
    Ciprofloxacino | Ciprosol | 500 mg c/14 comprimidos
    Levofloxacino | Levosol | 500 mg c/7 comprimidos; 750 mg c/7 comprimidos
    Sulfametoxazol + trimetoprima | Sulfamira | 400 mg + 80 mg c/20 comprimidos
    Metronidazol | Metrojara | 250 mg c/20 comprimidos; 400 mg c/24 comprimidos
    Prednisona | Prednilume | 5 mg c/20 comprimidos; 20 mg c/10 comprimidos
    Prednisolona | Prednilume Solução | 3 mg/ml, solução c/60 ml
    Aciclovir | Aciclara | 200 mg c/25 comprimidos; 50 mg/g, creme c/10 g
    Fluconazol | Flucovale | 150 mg c/1 cápsula; 150 mg c/2 cápsulas
    Ivermectina | Ivermora | 6 mg c/2 comprimidos; 6 mg c/4 comprimidos
    Ciclobenzaprina | Ciclorela | 5 mg c/15 comprimidos; 10 mg c/15 comprimidos`,
  ],
  [
    'controlled',
    `
    Sertralina | Sertralume | 50 mg c/30 comprimidos; 100 mg c/30 comprimidos
    Fluoxetina | Fluoxibela | 20 mg c/30 cápsulas
    Escitalopram | Escitavale | 10 mg c/30 comprimidos; 20 mg c/30 comprimidos
    Amitriptilina | Amitrisol | 25 mg c/30 comprimidos
    Clonazepam | Clonamira | 0,5 mg c/30 comprimidos; 2 mg c/30 comprimidos; 2,5 mg/ml, gotas c/20 ml
    Carbamazepina | Carbamora | 200 mg c/30 comprimidos
    Pregabalina | Pregalinda | 75 mg c/30 cápsulas; 150 mg c/30 cápsulas
    Topiramato | Topiraluna | 25 mg c/60 comprimidos; 50 mg c/60 comprimidos
    Metilfenidato | Metilfoco | 10 mg c/30 comprimidos
    Quetiapina | Quetiavale | 25 mg c/30 comprimidos; 100 mg c/30 comprimidos`,
  ],
  [
    'everyday',
    `
    Dipirona monoidratada | Dipirela | 500 mg c/10 comprimidos; 500 mg c/30 comprimidos; 1 g c/10 comprimidos; 500 mg/ml, gotas c/20 ml
    Paracetamol | Paracevida | 500 mg c/20 comprimidos; 750 mg c/20 comprimidos; 200 mg/ml, gotas c/15 ml
    Ibuprofeno | Ibuproela | 400 mg c/10 cápsulas; 600 mg c/20 comprimidos; 100 mg/ml, gotas c/20 ml
    Ácido acetilsalicílico | Acetimel | 100 mg c/30 comprimidos; 500 mg c/20 comprimidos
    Nimesulida | Nimesol | 100 mg c/12 comprimidos
    Loratadina | Loraflor | 10 mg c/12 comprimidos; 1 mg/ml, xarope c/100 ml
    Desloratadina | Desloraflor | 5 mg c/10 comprimidos; 0,5 mg/ml, xarope c/60 ml
    Omeprazol | Omeprasul | 20 mg c/28 cápsulas; 20 mg c/56 cápsulas; 40 mg c/28 cápsulas
    Pantoprazol | Pantosul | 20 mg c/28 comprimidos; 40 mg c/28 comprimidos
    Simeticona | Simeticalma | 125 mg c/10 cápsulas; 75 mg/ml, gotas c/15 ml
    Domperidona | Domperina | 10 mg c/30 comprimidos
    Butilbrometo de escopolamina | Escopolina | 10 mg c/20 comprimidos
    Ambroxol | Ambroxilha | 30 mg/5 ml, xarope c/120 ml
    Acetilcisteína | Acetilvento | 600 mg c/16 envelopes; 20 mg/ml, xarope c/120 ml
    Cetoconazol | Cetoclara | 20 mg/g, xampu c/100 ml; 20 mg/g, creme c/30 g
    Soro fisiológico | Soromar | 0,9%, solução nasal c/100 ml; 0,9% c/500 ml`,
  ],
  [
    'excluded',
    `
    Minoxidil | Minoxivela | 50 mg/ml, solução c/50 ml
    Finasterida 1 mg | Finasterela | 1 mg c/30 comprimidos
    Sildenafila | Sildevale | 50 mg c/4 comprimidos; 100 mg c/4 comprimidos
    Vitamina C | Vitacajá | 1 g c/10 comprimidos efervescentes; 1 g c/30 comprimidos efervescentes
    Colecalciferol | Vitassol D | 7.000 UI c/30 cápsulas; 50.000 UI c/4 cápsulas
    Polivitamínico | Polivitaela | c/60 comprimidos`,
  ],
  [
    'unknown',
    `
    Semaglutida | Semaglima | 0,25 mg, caneta c/1,5 ml; 1 mg, caneta c/3 ml`,
  ],
];

/**
 * Reads the text into one flat list, in the order of the groups and their lines. The position in
 * this list decides the maker, discount, id and bar code of each product, so a medicine that is
 * inserted in the middle changes all of these for the ones after it, while one at the very end
 * changes nothing else. The first trim removes the line break after the opening quote, which would
 * otherwise become a medicine without a name.
 */
export const medicines: (Medicine & { group: Group })[] = lines.flatMap(([group, text]) =>
  text
    .trim()
    .split('\n')
    .map((line) => {
      // Trimming each part removes the indentation as well as the spaces around the bars. A line
      // with too few bars raises no error: what is missing becomes an empty text, and empty packs
      // still give one pack with an empty description.
      const [substance = '', brand = '', packs = ''] = line.split('|').map((part) => part.trim());
      // Packs are separated by a semicolon and a space. Commas stay inside a pack, as in "250 mg/5
      // ml, suspensão c/150 ml". Code that looks up a product by its brand name takes the first
      // match, which is the first pack.
      return { substance, brand, packs: packs.split('; '), group };
    }),
);
