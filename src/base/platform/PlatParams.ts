export type HostEvent = "register" | "login" | "create" | "enter";

/** What the login screen hands to the game, and the road back to the host. */
export class PlatParams {
  static userId = "";
  static userIdPay = "";
  static osdk_user_id = "";
  static cdn = "";
  static package = 0;
  static newRegister = 0;
  static gsdk = "";
  static op_id = 0;
  static clientIP = "";
  static channel_id = 0;
  static country = "";
  static showGM = false;
  static debugConfig: { pauseType?: number; deviceLevel?: number; loaderNumber?: number } = {};
  /** Where steps go: the host's hook and the launch log; set by the start-up. */
  static report: ((step: number, extra: string) => void) | null = null;

  static recordStep(step: number, extra = ""): void {
    PlatParams.report?.(step, extra);
  }

  /** What the host learns of the player's life in the game; the plain web has no host to tell. */
  static tellHost: ((what: HostEvent) => void) | null = null;

  /** The kind of the host's web page; 0 without one. */
  static webKind = 0;
  /** Hosts with friends to invite; the picture is named by its path among the game's files. */
  static onAutoShare: ((title: string, query: string, picture: string) => void) | null = null;

  static playerRegister(): void {
    PlatParams.tellHost?.("register");
  }

  static playerLogin(): void {
    PlatParams.tellHost?.("login");
  }

  static playerCreate(): void {
    PlatParams.tellHost?.("create");
  }

  static playerEnter(): void {
    PlatParams.tellHost?.("enter");
  }

  static getLanguage(): string {
    return "zh";
  }

  static getOpenId(): string {
    return PlatParams.osdk_user_id;
  }

  /** A random name of this device, kept in its storage. */
  static getDeviceIdStr(): string {
    const key = "deviceId";
    const known = localStorage.getItem(key);
    if (known) return known;
    const made = crypto.randomUUID();
    localStorage.setItem(key, made);
    return made;
  }
}
