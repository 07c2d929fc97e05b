import { biometrics } from '@/platform/biometrics';

/** Asks the user, whatever the app's own switch says. Fails on a device without a sensor. */
export async function verifyBiometrics(): Promise<boolean> {
  if (!(await biometrics.isAvailable())) {
    throw new Error('Biometria Nao suportada nesse dispositivo');
  }
  return biometrics.confirm('Autenticação');
}
