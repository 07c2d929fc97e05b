export { pauseRecording, recordSession, resumeRecording } from './recording';
export { usePausedRecording } from './usePausedRecording';
