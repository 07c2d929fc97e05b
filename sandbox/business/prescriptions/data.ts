import { daysAgo } from '../../data/dates';
import { type World, worldData } from '../../world';
import { photograph, print, type Sheet } from './drawings';

// These types match the schema of the business gateway.

export interface Prescription {
  id: string;
  uploadedAt: string;
  deletedAt: null;
  expiresAt: null;
  source: string;
  file: string;
  name: string;
  cardNumber: string;
  identity: string;
  storage: string;
}

interface Rejected {
  url: string;
  status: 'REJECTED';
  fileNameStorage: string;
  reasons: string[];
  beneficiary: { cardNumber: string; name: string };
  createdAt: string;
}

interface StoredFile {
  type: string;
  content: Buffer | (() => Buffer);
}

export interface Archive {
  /** The id of the next prescription. The id of a removed one is not used again. */
  nextId: number;
  prescriptions: Prescription[];
  /** The ids of prescriptions by purchase. The key is the authorization and sequence, joined by "-". */
  purchases: Map<string, Set<string>>;
  /** The pictures that the check has refused, the newest first. */
  rejected: Rejected[];
  /** The files by name. The key in a file's address opens it. */
  files: Map<string, StoredFile & { key: string }>;
  /** Why the check refuses the next pictures. If the list is empty, it accepts them. */
  reasons: string[];
}

export const bucket = 'receita-api';

/** Ana has many prescriptions and her son a few. All others have none. */
export const archiveOf = worldData((world): Archive => {
  const archive: Archive = {
    nextId: 700_125,
    prescriptions: [],
    purchases: new Map(),
    rejected: [],
    files: new Map(),
    reasons: [],
  };
  for (const { days, cardNumber, cpf, isPdf, ...sheet } of sheets) {
    const page: Sheet = { ...sheet, date: dayOf(days) };
    const file: StoredFile = isPdf
      ? { type: 'application/pdf', content: () => print(page) }
      : { type: 'image/png', content: () => photograph(page) };
    addPrescription(world, archive, file, {
      cardNumber,
      identity: cpf,
      uploadedAt: daysAgo(days, '10:24'),
      name: `${cardNumber}_prescription_${Date.parse(daysAgo(days))}.${isPdf ? 'pdf' : 'png'}`,
    });
  }
  for (const { days, reasons, ...sheet } of refusals) {
    const page: Sheet = { ...sheet, date: dayOf(days) };
    const name = `rejected_${Date.parse(daysAgo(days))}.png`;
    archive.rejected.push({
      url: store(world, archive, name, { type: 'image/png', content: () => photograph(page) }),
      status: 'REJECTED',
      fileNameStorage: name,
      reasons,
      beneficiary: { cardNumber: ana.cardNumber, name: ana.patient },
      createdAt: daysAgo(days, '19:05'),
    });
  }
  return archive;
});

/** Adds a prescription for a stored file. */
export function addPrescription(
  world: World,
  archive: Archive,
  file: StoredFile,
  details: Pick<Prescription, 'cardNumber' | 'identity' | 'uploadedAt' | 'name'>,
): Prescription {
  const prescription: Prescription = {
    ...details,
    id: String(archive.nextId),
    deletedAt: null,
    expiresAt: null,
    source: 'MOBILE_APP',
    file: details.name,
    storage: store(world, archive, details.name, file),
  };
  archive.nextId += 3;
  archive.prescriptions.push(prescription);
  return prescription;
}

/** Stores a file and gives the address that opens it. */
export function store({ origin }: World, { files }: Archive, name: string, file: StoredFile) {
  const key = `sig${(files.size + 1) * 7919}`;
  files.set(name, { ...file, key });
  return `${origin}/${bucket}/${name}?${key}`;
}

const dayOf = (days: number) => daysAgo(days).slice(0, 10).split('-').reverse().join('/');

const ana = {
  patient: 'Ana Beatriz Moreira',
  cardNumber: '6371000002010100',
  cpf: '52998224725',
};
const miguel = { ...ana, patient: 'Miguel Moreira Prado', cardNumber: '6371000002010201' };
const clinic = { doctor: 'Dra. Lívia Sampaio', register: 'CRM-SP 000000' };
const dentist = { doctor: 'Dr. Otávio Reis', register: 'CRO-SP 000000' };

const sheets = [
  { days: 164, ...ana, ...clinic, medicines: ['Losartana potássica 50 mg'] },
  { days: 98, ...ana, ...dentist, medicines: ['Amoxicilina 500 mg', 'Ibuprofeno 600 mg'] },
  { days: 61, ...miguel, ...clinic, medicines: ['Desloratadina 0,5 mg/ml, xarope'] },
  { days: 40, ...ana, ...clinic, medicines: ['Vitamina D 7.000 UI'], isPdf: true },
  { days: 12, ...ana, ...clinic, medicines: ['Losartana potássica 50 mg', 'Sinvastatina 20 mg'] },
].map((sheet) => ({ isPdf: false, ...sheet }));

const refusals = [
  {
    days: 3,
    patient: ana.patient,
    ...clinic,
    medicines: ['Sinvastatina 20 mg'],
    reasons: ['A data da receita não está legível', 'A assinatura não aparece na foto'],
  },
  {
    days: 9,
    patient: ana.patient,
    doctor: 'Dra. Lívia Sampaio',
    register: '',
    medicines: ['Losartana potássica 50 mg'],
    reasons: ['Não encontramos o CRM do profissional'],
  },
];
