import { type ComponentType, useEffect, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { getClient } from '@/services/graphql';
import { useLatest } from '@/services/timing';
import { QUERY_ModalStatus } from '../documents';
import type { InvitationProps } from './Invitation';

/** Asks the gateway whether to invite the person to the industry's programme, and shows the invitation. */
export const ModalActiveBeneficts = () => {
  const [{ beneficiary }, { getFeatureFlag }] = useBeneficiaryService();
  const hasPrograms = useLatest(Boolean(getFeatureFlag('HabilitaIntegraçãoPBMApp')));
  const [client] = useState(() => getClient('pbm'));
  const [invited, setInvited] = useState<Invited>();
  const { id } = beneficiary;

  useEffect(() => {
    if (!id) return undefined;
    let isGone = false;
    const ask = async () => {
      const { data } = await client.query({
        query: QUERY_ModalStatus,
        variables: { IdBeneficiario: id },
        fetchPolicy: 'no-cache',
        errorPolicy: 'all',
      });
      const status = data?.modalStatus;
      const isInvited = status?.exibirModal === true && status.perfil !== 'PERFIL_ERROR';
      if (isGone || !isInvited || !hasPrograms.current) return;
      // Loads the drawings only now, because few people are invited.
      const { Invitation } = await import('./Invitation');
      if (!isGone) setInvited({ Invitation, profile: status.perfil });
    };
    // After a failure there is no invitation, and the user needs no message about it.
    ask().catch(() => undefined);
    return () => {
      isGone = true;
    };
  }, [id, client, hasPrograms]);

  return invited ? <invited.Invitation profile={invited.profile} /> : null;
};

type Invited = InvitationProps & { Invitation: ComponentType<InvitationProps> };
