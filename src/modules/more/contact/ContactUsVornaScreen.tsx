/*
 * Builds three lists of rows: contact channels, opening hours and a link to the connection check.
 * The beneficiary's company decides whether channels and hours come from fixed data or from the
 * remote `sac` value. Small mapping functions turn both sources into the row shape that ListInfo
 * takes, so the screen itself does not differ between them.
 */
import { StyleSheet } from 'react-native';
import { Hr } from '@/components/Hr';
import { Page } from '@/components/Page';
import { SectionTitle } from '@/components/SectionTitle';
import {
  type Attendance,
  beneficiaryIsQuelba,
  type Channel,
  handleCall,
  openApp,
  quelbaChannels,
  type Sac,
  sacAttendance,
  sacChannels,
} from '@/flows/contact';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useJsonRC } from '@/services/firebase';
import { useNavigation } from '@/services/navigation';
import { quelba } from '@/settings';
import { theme } from '@/theme';
import { ListInfo } from './ListInfo';

/** Shows the ways to reach customer service, and its opening hours. */
export const ContactUsVornaScreen = () => {
  const { navigate } = useNavigation();
  const [{ company }] = useBeneficiaryService();
  // The empty object is the fallback, so sacChannels and sacAttendance must cope with absent
  // fields.
  const sac = useJsonRC<Sac>('sac', {});
  // One flag selects both lists, which keeps the channels and the hours from the same source.
  const isQuelba = beneficiaryIsQuelba(company);

  return (
    <Page
      header={{
        title: 'Fale conosco',
        titleAccessibilityHint: 'Tela de Fale conosco',
      }}
      contentStyle={styles.content}
    >
      <ListInfo data={(isQuelba ? quelbaChannels : sacChannels(sac)).map(channelRow)} />
      <Hr {...line} />
      <SectionTitle accessibilityHint="Seção para listagem de horário de atendimento">
        Horário de atendimento
      </SectionTitle>
      <ListInfo data={(isQuelba ? quelbaAttendance : sacAttendance(sac)).map(attendanceRow)} />
      <Hr {...line} />
      <ListInfo
        data={[
          {
            label: 'Verificar conexão',
            value: 'Diagnóstico do aparelho',
            labelButton: 'Verificar',
            onPress: () => navigate('more/server-status-vorna'),
          },
        ]}
      />
    </Page>
  );
};

/**
 * A list of one entry, shaped like the remote hours so that attendanceRow can map either.
 */
const quelbaAttendance = [{ hours: quelba.attendanceHour, description: quelba.attendanceDays }];

const channelRow = ({ kind, title, description, action, target }: Channel) => ({
  label: title,
  value: description,
  labelButton: action,
  // For a phone channel the target goes to handleCall; every other kind goes to openApp.
  onPress: () => (kind === 'phone' ? handleCall(target) : openApp(target)),
});

/**
 * Hours are for reading only, so these rows are disabled and have no onPress.
 */
const attendanceRow = ({ hours, description }: Attendance) => ({
  label: hours,
  value: description,
  disabled: true,
});

const { palette, space } = theme.v2;

const line = { color: palette.neutral[200], size: 1 };

const styles = StyleSheet.create({ content: { gap: space.lg } });
