import { Platform } from "../../engine/platform/Platform";

/** Settings of this build and launch, as the start page and the settings files give them. */
export const AppConfig = {
  version: "1.0.0",
  channel: "",
  formal: false,
  /** A built client: it keeps files on the device and insists on the version table. */
  isRelease: false,
  hideLog: false,
  isShenhe: false,
  versionType: "online",
  /** Where the build's notices and agreements are asked for. */
  noticeRoot: "",
  /** The game bundle runs; false while the login screen shows. */
  isGameStep: false,

  /** What hosts know this game's things by; settings of the deployment. */
  hostIds: {
    /** The mini-program with the survey. */
    survey: "",
    /** The picture that the host has approved for invitations. */
    sharePicture: "",
    /** The templates of the reminders, by the player's setting. */
    pushTemplates: {} as Readonly<Record<number, string>>,
  },

  /** The service that watches over chats, how reports to it are signed, and what they say in place of an address. */
  chatMonitor: { address: "", key: "", sender: "" },

  /** Hosts that can go back to the login screen without starting anew. */
  get returnsToLogin(): boolean {
    return Platform.isWeChat || Platform.isApp;
  },
};
