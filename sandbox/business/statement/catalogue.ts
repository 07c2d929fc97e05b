/** Pharmacies, each with the CNPJ that is on its invoices. */
export const stores = {
  center: store('3107', '65162565000110', 'DROGARIA VIDA BOA', 'R. DAS LARANJEIRAS, 210', 'CENTRO'),
  park: store(
    '3142',
    '86388315000173',
    'FARMÁCIA DO PARQUE',
    'AV. DOS IPÊS, 1450',
    'JARDIM DO LAGO',
  ),
  night: store(
    '3188',
    '16719767000105',
    'DROGARIA SANTA MARGARIDA 24 HORAS',
    'AV. MARECHAL TEIXEIRA DE ALBUQUERQUE, 3977',
    'VILA NOSSA SENHORA DA CONCEIÇÃO',
  ),
} as const;

/** List price and discount in cents. `share` is the part of the rest that the company pays, in percent. */
export const products = {
  losartan: product('Losartana potássica 50 mg', '30 comprimidos', 2490, 940, 50),
  inhaler: product('Salbutamol 100 mcg spray', '200 doses', 3890, 790, 80),
  vitaminD: product('Vitamina D 2.000 UI', '60 cápsulas', 5490, 1100, 0),
  amoxicillin: product('Amoxicilina 250 mg/5 ml', 'Suspensão oral, 150 ml', 4210, 860, 70),
  paracetamol: product('Paracetamol 750 mg', '20 comprimidos', 1890, 390, 0),
  insulin: product('Insulina glargina 100 UI/ml', 'Caneta de 3 ml', 15990, 4200, 80),
  sunscreen: product('Protetor solar infantil FPS 60', '120 ml', 7990, 1590, 0),
  antiallergic: product('Loratadina 10 mg', '12 comprimidos', 2150, 560, 50),
} as const;

export type Store = ReturnType<typeof store>;
/**
 * The union of the keys of `products`, so a habit that names a product missing from the list does
 * not compile.
 */
export type ProductName = keyof typeof products;

/**
 * This and `product` must stay function declarations: the constants above call them while the
 * module loads, before a `const` down here would have its value.
 */
function store(
  id: string,
  cnpj: string,
  companyName: string,
  address: string,
  neighborhood: string,
) {
  return { id, cnpj, companyName, location: { address, neighborhood, city: 'CAMPINAS' } };
}

function product(
  name: string,
  description: string,
  listPrice: number,
  discount: number,
  share: number,
) {
  // Amounts stay whole cents here, and `item` in the statement data divides by 100 only at the
  // end. Two packs of losartan cost (2490 - 940) * 2 = 3100; with a share of 50 the company pays
  // 1550 and the person 1550, shown as 15.5 each.
  return {
    name,
    description,
    industry: { name: 'Laboratório Serra Clara' },
    listPrice,
    discount,
    share,
  };
}
