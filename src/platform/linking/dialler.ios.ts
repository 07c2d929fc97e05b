/** With this scheme an iPhone asks the user before it calls. */
export const dialler = 'telprompt:';
