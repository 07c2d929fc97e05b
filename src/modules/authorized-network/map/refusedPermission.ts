/**
 * The texts shown when the user has not granted the location permission.
 */
export const refusedPermission = {
  title: 'Não tenho acesso à sua localização',
  message:
    'Ocorreu algum erro ao obter sua localização. Você pode verificar o acesso à sua localização nos ajustes do seu aparelho.',
};
