/** Whether somebody has the screen read aloud (TalkBack, VoiceOver) at this moment. */
export type IsScreenReaderEnabled = () => Promise<boolean>;
