import forge from 'node-forge/lib/forge';
import 'node-forge/lib/pem';
import 'node-forge/lib/rsa';
import 'node-forge/lib/sha256';
import { crypto } from '@/platform/crypto';

/**
 * Encrypts a card number so that the pharmacy alone can read it, by its public key (PEM).
 *
 * Scheme and encoding are the pharmacy's to decide, and stand here alone: OAEP with SHA-256, as Base64.
 */
export async function encryptForPharmacy(cardNumber: string, publicKey: string): Promise<string> {
  const [pem] = forge.pem.decode(publicKey);
  if (!pem) throw new Error('The public key is missing');
  const key = forge.pki.publicKeyFromAsn1(forge.asn1.fromDer(pem.body));

  const sha256 = forge.md.sha256.create();
  // The library's own random numbers can be guessed on phones.
  const seed = String.fromCharCode(...crypto.randomBytes(sha256.digestLength));
  return forge.util.encode64(key.encrypt(cardNumber, 'RSA-OAEP', { md: sha256, seed }));
}
