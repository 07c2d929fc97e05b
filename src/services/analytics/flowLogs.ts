import { deviceInfo } from '@/platform/device-info';
import { uuid } from '@/services/text';
import { logEvent, logLine } from './log';
import { withoutCardNumbers } from './secrets';

type Level = 'ERRO' | 'INFO' | 'WARN';

type FlowLogRecord = {
  model: string;
  traceId: string;
  timestamp: string;
  type: Level;
  message: string;
};

/** Logs a text, with the name of the flow to which it belongs. */
type FlowLog = (text: string, flow: string) => undefined;

/**
 * Logs the steps of a longer flow, in the crash log and in the analytics. All entries have the same trace
 * id until the app is started again.
 */
export function useFlowLogs(): { logError: FlowLog; logInfo: FlowLog; logWarn: FlowLog } {
  const origin = {
    model: deviceInfo.modelId || 'Unknow model',
    traceId,
    timestamp: new Date().toISOString(),
  };
  const logAs =
    (type: Level): FlowLog =>
    (text, flow) => {
      const message = `[${type}]: Aparelho ${origin.model} | Fluxo ${flow} | Messagem: ${text}`;
      write({ ...origin, type, message }, flow);
    };
  return { logError: logAs('ERRO'), logInfo: logAs('INFO'), logWarn: logAs('WARN') };
}

const traceId = uuid();

/** The analytics service refuses longer texts. The crash log gets the whole text. */
const EVENT_TEXT_LIMIT = 100;

function write(record: FlowLogRecord, flow: string): undefined {
  logLine(JSON.stringify(record));
  const message = withoutCardNumbers(record.message).slice(0, EVENT_TEXT_LIMIT);
  logEvent(flow, { ...record, message });
}
