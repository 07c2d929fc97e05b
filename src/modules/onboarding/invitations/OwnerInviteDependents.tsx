/*
 * Collects the CPF, phone and e-mail of several dependents in one bottom sheet and sends the
 * finished invites together. Pressing a dependent fills the form from data typed earlier or else
 * from the record; completing it puts the invite into `selection`, the list that is sent. That
 * list lives as long as the screen, while a copy goes to `useInvites`, where `open` looks for
 * typed data. Once the answers are in, the refused invites replace `selection`, so the same button
 * tries just those again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { Actions } from '@/components/MessageScreen';
import { SafeArea } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import type { FamilyMember, LocalInvite } from '@/records/beneficiary';
import {
  handleDependent,
  onDependentFillCompletePress,
  onDependentPress,
  onDoItLaterPress,
} from '@/services/analytics';
import { withoutGaps } from '@/services/graphql';
import { type InvitedData, type InvitedField, knownData } from '@/services/invitations';
import { useNavigation, useRoute } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import { Alert } from './Alert';
import { InviteBottomSheet } from './InviteBottomSheet';
import { InviteList } from './InviteList';
import { LaterSheet } from './LaterSheet';
import { useInvitations } from './useInvitations';
import { useInvites } from './useInvites';

const nothing: InvitedData = { cpf: '', phone: '', email: '' };

/** Lets the holder invite several dependents to the app at once. */
export const OwnerInviteDependents = () => {
  const { navigate } = useNavigation();
  const family = useRoute<'onboarding/owner-invite-dependents'>().params?.beneficiary?.beneficiary;
  const { invites, saveInvite } = useInvites();
  // The dependent whose sheet is open. Undefined means that the sheet is closed.
  const [opened, setOpened] = useState<FamilyMember>();
  const [currentField, setCurrentField] = useState<InvitedField>('cpf');
  const [formValue, setFormValue] = useState(nothing);
  const [selection, setSelection] = useState<readonly LocalInvite[]>([]);
  const [isPuttingOff, setIsPuttingOff] = useState(false);
  // The hook gets `setSelection` as its callback, so accepted invites lose their mark and refused
  // ones keep it.
  const [send, isSending] = useInvitations(setSelection);
  usePausedRecording();

  // A dependent without an active card gets no row and so cannot be invited here.
  const dependents = withoutGaps(family?.dependents).filter(({ activeCard }) => activeCard);

  const open = (dependent: FamilyMember) => {
    const name = dependent.person?.shortName ?? '';
    const known = knownData(dependent);
    // Data typed earlier win over the record, even if the dependent is not in `selection` at the
    // moment.
    const typed = invites.find(({ id }) => id === dependent.id);
    setOpened(dependent);
    onDependentPress({ message: `Usuário clickou no dependente: ${name}` });
    if (typed) {
      const { cpf, phone, email } = typed;
      handleDependent({
        message: 'Abrindo BottomSheet de Dependente - Edição',
        fill: 'Screen',
        name,
        cpf,
        phone,
        email,
      });
      setFormValue({ cpf, phone, email });
    } else {
      handleDependent({
        message: 'Abrindo BottomSheet de Dependente',
        fill: 'Database',
        name,
        ...known,
      });
      // Only a confirmed CPF is filled in.
      setFormValue({ ...known, cpf: dependent.identityPatched ? known.cpf : '' });
    }
  };

  // Drops what was typed since the sheet opened, as only `complete` saves it. `currentField` stays
  // as it is, so the next sheet opens at the step where this one was closed, even for another
  // dependent.
  const close = () => {
    handleDependent({
      message: 'Usuário fechou o BottomSheet de Invite',
      action: 'clicou fora ou deslizou para baixo ou clicou no x',
    });
    setOpened(undefined);
  };

  const complete = () => {
    // `opened` is set whenever the sheet is visible, so the id is a real one here. It is made a
    // string because it is compared with `===` against the ids in the list.
    const invite = { id: String(opened?.id), ...formValue };
    const isEdited = selection.some(({ id }) => id === invite.id);
    onDependentFillCompletePress({
      message: 'Usuário clicou em finalizar',
      action: isEdited ? 'Editando convite de dependente' : 'Adicionando a lista de convites',
    });
    // An invite for a known id is replaced in its place, so a dependent is never listed twice.
    // With 25102 and 25103 selected, completing 25102 again leaves two entries in the same order;
    // completing 25104 would add a third.
    const selected = isEdited
      ? selection.map((other) => (other.id === invite.id ? invite : other))
      : [...selection, invite];
    setSelection(selected);
    saveInvite(selected);
    setFormValue(nothing);
    // Unlike `close`, this starts the next dependent at the first step.
    setCurrentField('cpf');
    setOpened(undefined);
  };

  // Takes the place of the list and both sheets while the requests run. It has to stay below the
  // hooks, which React must call in the same order on each render; the state survives, so the
  // selection is still there afterwards.
  if (isSending) {
    return (
      <View style={[styles.screen, styles.busy]}>
        <Loading />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <SafeArea>
        <ScrollView contentContainerStyle={styles.content}>
          <TheText variant="h4">
            Agora preciso que me informe alguns dados dos dependentes para eu convida-los ao app.
          </TheText>
          <InviteList data={dependents} selectedInvites={selection} onSelect={open} />
          <Alert message="Os dependentes já possuem o benefício, esse processo é para eles terem acesso ao app" />
        </ScrollView>
        <View style={styles.actions}>
          <Actions
            mainActionMessage="Enviar convites"
            mainAction={() => void send(selection)}
            mainActionDisabled={selection.length === 0}
            secondaryActionMessage="Fazer isso depois"
            secondaryAction={() => {
              onDoItLaterPress();
              // Does not leave yet. The sheet explains where to find the invitations, and its
              // `onPutOff` does the navigation.
              setIsPuttingOff(true);
            }}
          />
        </View>
      </SafeArea>
      <InviteBottomSheet
        dependentName={allFirstLettersUpperCase(opened?.person?.shortName) ?? ''}
        currentField={currentField}
        setCurrentField={setCurrentField}
        visible={Boolean(opened)}
        onClose={close}
        formValue={formValue}
        setFormValue={setFormValue}
        onComplete={complete}
        cpfHolder={family?.person?.identity ?? ''}
      />
      <LaterSheet
        visible={isPuttingOff}
        onClose={() => setIsPuttingOff(false)}
        onPutOff={() => navigate('onboarding/done')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.grey.soft },
  busy: { justifyContent: 'center' },
  content: { flexGrow: 1, gap: 24, padding: 24 },
  actions: { paddingHorizontal: 24 },
});
