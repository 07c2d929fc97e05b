/*
 * Keeps a dependent's CPF, phone and e-mail in a form, checks them on each render and sends them
 * after a confirmation. The footer button opens the sheet, and confirming there calls the function
 * from useInvitation. Success comes back through a callback that closes the sheet, empties the
 * form and moves on. After a failure the sheet and the typed data stay for another try.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import type { FamilyMember } from '@/records/beneficiary';
import { useBeneficiaryService } from '@/services/beneficiary';
import { maskCpf, phoneFormat } from '@/services/brazil';
import {
  type InvitedData,
  type InvitedField,
  isDataValid,
  knownData,
  messageFor,
} from '@/services/invitations';
import { useIsFocused, useNavigation } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { useStatus } from '@/services/status';
import { allFirstLettersUpperCase, shortName } from '@/services/text';
import { theme } from '@/theme';
import { useDependent } from '../dependents/useDependent';
import { GoBack } from '../GoBack';
import { InvitationField } from './InvitationField';
import { SendDependentInviteBottomSheet } from './SendDependentInviteBottomSheet';
import { useInvitation } from './useInvitation';

/** Asks the user to check a dependent's data, then invites the dependent to the app. */
export const DependentInviteScreen = () => {
  const dependent = useDependent();
  // The key ties the form's state to one dependent. Another id mounts a new form, so data typed
  // for one person can't appear under another's name.
  return dependent ? <InvitationForm key={dependent.id} dependent={dependent} /> : <GoBack />;
};

const nothing: InvitedData = { cpf: '', phone: '', email: '' };

const InvitationForm = ({ dependent }: { dependent: FamilyMember }) => {
  const { navigate, isFocused } = useNavigation();
  const [{ beneficiary }] = useBeneficiaryService();
  const { addSuccess } = useStatus();
  // The function runs only on the first render, so a record loaded again later doesn't overwrite
  // what the user has typed.
  const [data, setData] = useState(() => knownData(dependent));
  const [isAsking, setIsAsking] = useState(false);
  const isInFront = useIsFocused();
  usePausedRecording();

  // Goes to both the overall check and the messages for the fields, so that they judge the data
  // against the same holder.
  const holderCpf = beneficiary.person?.identity;
  const isValid = isDataValid(data, holderCpf);
  const [invite, isSending] = useInvitation(dependent, () => {
    setIsAsking(false);
    setData(nothing);
    // Asked when the answer arrives, because the user may have left the form during the request.
    // In that case a status message reports the success and the user stays where they are.
    if (isFocused()) navigate('more', { screen: 'more/dependent-invite-success' });
    else addSuccess({ message: 'Convite enviado com sucesso!', isVorna: true });
  });

  // Builds the props that tie an input to one entry of `data`. The mask is applied before the text
  // is stored, so the check and the request work with the masked text as well.
  const field = (name: InvitedField, mask = asTyped) => ({
    value: data[name],
    // Starts from the latest state, so a change to one field keeps changes to the others that
    // aren't rendered yet.
    onChange: (text: string) => setData((last) => ({ ...last, [name]: mask(text) })),
    // Screen readers would say what is wrong with the emptied fields in place of the success.
    message: isInFront ? messageFor(name, data, holderCpf) : undefined,
  });
  // Only hides the sheet; the typed data stays for corrections. It isn't handed to the sheet as
  // `onClose` while a request runs.
  const close = () => setIsAsking(false);

  return (
    <Page
      header={{}}
      contentStyle={styles.content}
      footer={
        <Button
          label="Continuar"
          size="lg"
          fullWidth
          disabled={!isValid}
          onPress={() => setIsAsking(true)}
        />
      }
    >
      <VornaText kind="title">
        {allFirstLettersUpperCase(shortName(dependent.person?.name))}
      </VornaText>
      <InvitationField
        {...field('cpf', maskCpf)}
        label="CPF"
        placeholder="000.000.000-00"
        keyboardType="number-pad"
      />
      <InvitationField
        {...field('phone', phoneFormat)}
        label="Telefone"
        placeholder="(00) 00000-0000"
        keyboardType="number-pad"
      />
      <InvitationField
        {...field('email')}
        label="E-mail"
        placeholder="nome@exemplo.com.br"
        keyboardType="email-address"
        maxLength={254}
      />
      <SendDependentInviteBottomSheet
        isVisible={isAsking}
        onConfirm={() => isValid && void invite(data)}
        onCancel={close}
        onClose={isSending ? undefined : close}
        isDisabled={isSending}
      />
    </Page>
  );
};

const asTyped = (text: string) => text;

const styles = StyleSheet.create({ content: { gap: theme.v2.space.lg } });
