export { pauseRecording, recordSession, resumeRecording } from './recording';
