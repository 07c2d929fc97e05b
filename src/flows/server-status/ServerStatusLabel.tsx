import { memo } from 'react';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import type { ServerStatus } from './useServersStatus';

export const ServerStatusLabel = memo(function ServerStatusLabel({
  status = 'checking',
}: {
  status?: ServerStatus | (string & {});
}) {
  const { text, color } = looks.get(status) ?? { text: status, color: supportWarning[500] };
  return (
    <TheText weight="medium" style={{ color }}>
      {text}
    </TheText>
  );
});

const { supportSucess, supportDanger, supportWarning } = theme.v2.palette;

const looks = new Map<string, { text: string; color: string }>([
  ['ok', { text: 'OK', color: supportSucess[500] }],
  ['error', { text: 'Erro', color: supportDanger[500] }],
  ['checking', { text: 'Verificando...', color: supportWarning[500] }],
]);
