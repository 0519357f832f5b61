/**
 * The settings of a build: everything that differs from one installation to another.
 * Nothing in here is secret, because every player receives it. An empty text leaves
 * its feature out or takes the default named beside it.
 */
export const settings = {
  /** Keeps this server's stored data apart from another server's: it stands before every stored key. */
  appid: "",
  /** The application id of the live game. A build with this `appid` counts as production. */
  productionAppid: "zanderfell",
  /** Base address of the game server, ending in "/". Empty: the server that the page came from. */
  callbackurl: "",
  /** Where analytics events are posted. Empty: none are. */
  eventTrackerUrl: "",
  /** Report uncaught script errors to the game server. */
  logErrors: false,
  /** Lets testers switch this build to the alternate server. */
  canSwitchServers: false,
  alternateAppid: "",
  alternateCallbackurl: "",

  /** Names this client in every request; ":" and the platform follow it. */
  clientIdPrefix: "Zanderfell",

  /** The pages that a new player agrees to have read. These addresses only show where yours belong. */
  termsOfServiceLink: "https://example.com/terms",
  privacyPolicyLink: "https://example.com/privacy",

  /** The page where players chat with each other, offered to those who look for friends: an example, too. */
  communityChatLink: "https://example.com/chat",

  /**
   * The pages where a player changes the profile pictures that the game takes over. The player's id follows
   * the first address.
   */
  facebookProfileLink: "https://www.facebook.com/",
  gravatarLink: "https://gravatar.com/",

  /**
   * News posts show places by their type. Each picture stands below the server's "images/environments/", as
   * "meadow.jpg" or under the name that is given here: `{ meadow: "0f3a.jpg" }`.
   */
  environmentImages: {} as Record<string, string>,

  /** Links on the error pages. */
  iOsAppStoreLink: "",
  googlePlayStoreLink: "",
  webLink: "",
  webHost: "",
  fanPageLink: "",
  supportEmail: "",
  supportPage: "",

  /** The support desk's public values, one set for each phone system. */
  supportDesk: {
    ios: { apiKey: "", domainName: "", appId: "" },
    android: { apiKey: "", domainName: "", appId: "" },
  },
};
