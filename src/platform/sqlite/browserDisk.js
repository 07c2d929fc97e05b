import { AccessHandlePoolVFS as Disk } from 'expo-sqlite/web/wa-sqlite/AccessHandlePoolVFS';
import { MemoryVFS } from 'expo-sqlite/web/wa-sqlite/MemoryVFS';

/**
 * Replaces a file of expo-sqlite. Browsers keep databases only for localhost and with https. At other
 * addresses the library would fail, so there the databases are in memory until the page closes.
 */
export const AccessHandlePoolVFS = globalThis.isSecureContext ? Disk : MemoryVFS;
