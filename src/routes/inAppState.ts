/** Where a push message leads. Its names come from outside: they are checked before they are opened. */
export type PushTarget = {
  notification?: { uuid: string | undefined };
  custom_navigation?: {
    index: number;
    routes: { name: string; params?: { screen: string; params?: object } }[];
  };
};

/** Where a home starts. A push message that opened the app adds what it wants to show. */
export type InAppState = {
  index: 0;
  routes: [
    {
      name: 'home' | 'home-vorna-benefits';
      params: { screen: 'home/main' | 'home-vorna-benefits/main'; params?: PushTarget };
    },
  ];
};
