/** The time at which the app's clock starts: now, or the time in E2E_START, such as "2028-02-29T23:59". */
export const startTime = (): number => {
  const { E2E_START } = process.env;
  return E2E_START ? Date.parse(E2E_START) : Date.now();
};
