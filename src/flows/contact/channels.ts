import { showAlert } from '@/platform/alert';
import { dialler, linking } from '@/platform/linking';
import type { Company } from '@/records/beneficiary';
import type { SacConfig } from '@/services/firebase';
import { quelba } from '@/settings';

/** A way to reach customer service. */
export type Channel = {
  kind: 'whatsapp' | 'phone' | 'chat' | 'mail';
  title: string;
  description: string;
  /** The text of the row's button. */
  action: string;
  /** A phone number as people write it, or a web or e-mail address. */
  target: string;
};

export type Attendance = { hours: string; description: string };

/** The remote settings for customer service. Any part of them can be missing. */
export type Sac = { [Group in keyof SacConfig]?: SacConfig[Group] | null };

/** Whether the person belongs to Quelba, a client company with a customer service of its own. */
export const beneficiaryIsQuelba = (company: Company) =>
  String(company.group?.id) === quelba.groupId;

/** The ways to reach customer service that the remote settings contain. */
export const sacChannels = ({ whatsapp, phone }: Sac): Channel[] =>
  [
    whatsapp && {
      kind: 'whatsapp' as const,
      title: whatsapp.label,
      description: whatsapp.description,
      action: whatsapp.rightLabel,
      target: whatsapp.url,
    },
    phone && phoneLine(phone.capital, 'Grande São Paulo'),
    phone && phoneLine(phone.otherLocations, 'Demais localidades'),
  ]
    .filter((channel) => channel?.target)
    .filter((channel) => channel != null);

export const sacAttendance = ({ attendDays }: Sac): Attendance[] =>
  [attendDays?.week, attendDays?.weekend].filter((days) => days != null);

const phoneLine = (number: string, description: string): Channel => ({
  kind: 'phone',
  title: number,
  description,
  action: 'Ligar agora',
  target: number,
});

export const quelbaChannels: readonly Channel[] = [
  {
    kind: 'chat',
    title: 'Chat Quelba',
    description: quelba.siteUrl,
    action: 'Abrir',
    target: quelba.siteUrl,
  },
  {
    kind: 'mail',
    title: 'E-mail',
    description: quelba.email,
    action: 'Abrir',
    target: `mailto:${quelba.email}`,
  },
  phoneLine(quelba.tel1, 'Disque Quelba'),
  phoneLine(quelba.tel2, 'Disque Quelba'),
];

/** Opens the phone's dialler. If the phone has none, nothing happens. */
export const handleCall = (number: string): void => {
  linking.open(`${dialler}${number}`);
};

/** Opens the address in another app. If no app can open it, an alert tells the user. */
export const openApp = async (address: string): Promise<void> => {
  if (!(await linking.open(address)))
    void showAlert('Opss. Por favor utilize outro meio de contato.');
};
