/** Whether a screen reader (TalkBack or VoiceOver) is on at this moment. */
export type IsScreenReaderEnabled = () => Promise<boolean>;
