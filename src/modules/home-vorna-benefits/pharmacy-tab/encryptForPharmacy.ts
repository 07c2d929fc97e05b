import forge from 'node-forge/lib/forge';
import 'node-forge/lib/pem';
import 'node-forge/lib/rsa';
import 'node-forge/lib/sha256';
import { crypto } from '@/platform/crypto';

/**
 * Encrypts a card number with the pharmacy's public key (PEM), so that only the pharmacy can read it.
 *
 * It uses OAEP with SHA-256, and writes the result as Base64. The pharmacy still has to confirm that it
 * can read this: see docs/stores.md. No other place depends on it.
 */
export async function encryptForPharmacy(cardNumber: string, publicKey: string): Promise<string> {
  const [pem] = forge.pem.decode(publicKey);
  if (!pem) throw new Error('The public key is missing');
  const key = forge.pki.publicKeyFromAsn1(forge.asn1.fromDer(pem.body));

  const sha256 = forge.md.sha256.create();
  // On phones the library's own random numbers are not safe.
  const seed = String.fromCharCode(...crypto.randomBytes(sha256.digestLength));
  return forge.util.encode64(key.encrypt(cardNumber, 'RSA-OAEP', { md: sha256, seed }));
}
