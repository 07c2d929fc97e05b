/** The screens that a push message opens. Their names come from outside, so they are checked first. */
export type PushTarget = {
  notification?: { uuid: string | undefined };
  custom_navigation?: {
    index: number;
    routes: { name: string; params?: { screen: string; params?: object } }[];
  };
};

/** Where a home starts. If a push message opened the app, `params` holds the message's screen. */
export type InAppState = {
  index: 0;
  routes: [
    {
      name: 'home' | 'home-vorna-benefits';
      params: { screen: 'home/main' | 'home-vorna-benefits/main'; params?: PushTarget };
    },
  ];
};
