/*
 * Answers requests for the papers of a refund with a drawing made on demand. The handler has
 * `sheetOf` collect the text from the stored request, then renders it as a PDF if the name ends in
 * `.pdf` and as a PNG otherwise. An unknown request id gives a 404, but an unknown name still gets
 * a drawing.
 */
import { HttpError, type Route } from '../../router';
import type { World } from '../../world';
import { photograph, print } from '../prescriptions/drawings';
import { catalogue } from '../products/data';
import { refundsOf } from './data';

/** Draws the documents of the requests that exist from the start. */
export const documentRoute: Route = {
  method: 'GET',
  path: '/refunds/:id/:name',
  handle({ params }, world) {
    const sheet = sheetOf(world, params.id ?? '', params.name ?? '');
    return params.name?.endsWith('.pdf')
      ? { headers: { 'content-type': 'application/pdf' }, body: print(sheet) }
      : { headers: { 'content-type': 'image/png' }, body: photograph(sheet) };
  },
};

function sheetOf(world: World, id: string, name: string) {
  const request = refundsOf(world).requests.find((one) => one.id === id);
  if (!request) throw new HttpError(404, 'No such document');
  // A product that is not in the catalogue turns into `[]`, which `flatMap` drops.
  const medicines = request.prescriptions
    .flatMap(({ items }) => items)
    .flatMap(({ product }) => catalogue.find((one) => one.product.id === product.id) ?? [])
    .map(({ product }) => `${product.name} ${product.description}`);
  const isReceipt = name.startsWith('cupom');
  return {
    doctor: isReceipt ? request.establishment.name : 'Dra. Lívia Sampaio',
    register: isReceipt ? `Cupom fiscal ${request.receiptNumber}` : 'CRM-SP 000000',
    patient: request.beneficiary.name,
    date: request.purchaseTimestamp.slice(0, 10).split('-').reverse().join('/'),
    medicines,
  };
}
