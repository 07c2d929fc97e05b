import { daysAgo } from '../../data/dates';
import { type World, worldData } from '../../world';
import { photograph, print, type Sheet } from './drawings';

// Shapes of the business gateway, as its schema describes them.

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
  prescriptions: Prescription[];
  /** Ids of prescriptions by purchase: authorization and sequence, joined by a "-". */
  purchases: Map<string, Set<string>>;
  /** What the check has refused, newest first. */
  rejected: Rejected[];
  /** By name; each is opened by the key in its address. */
  files: Map<string, StoredFile & { key: string }>;
  /** Why the check refuses the pictures that come next; nothing lets them pass. */
  reasons: string[];
}

export const bucket = 'receita-api';

/** Ana has much to look at and her son little, her daughter and everybody else nothing. */
export const archiveOf = worldData((world): Archive => {
  const archive: Archive = {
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

/** Keeps the file and gives it a prescription's number. */
export function addPrescription(
  world: World,
  archive: Archive,
  file: StoredFile,
  details: Pick<Prescription, 'cardNumber' | 'identity' | 'uploadedAt' | 'name'>,
): Prescription {
  const prescription: Prescription = {
    ...details,
    id: String(700_125 + archive.prescriptions.length * 3),
    deletedAt: null,
    expiresAt: null,
    source: 'MOBILE_APP',
    file: details.name,
    storage: store(world, archive, details.name, file),
  };
  archive.prescriptions.push(prescription);
  return prescription;
}

/** Gives the address that opens the file. */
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
