import type { HostDevice } from "./HostDevice";

/** The calls of a mini-game host. Its entry glue fills in what the host can do; a browser has none of it. */
export interface MiniGameHost {
  readonly device?: HostDevice;
  /** Loads a part of the game that the host delivers apart. */
  loadSubpackage?(name: string): Promise<void>;
  restart?(): void;
  exit?(): void;
  copy?(text: string): void;
  setEnableDebug?(): void;
  /** Errors that nobody caught. */
  onError?(told: (error: { readonly message: string; readonly stack?: string }) => void): void;
  /** Makes texts with HTML tags available there. */
  initUILib?(): void;
  showBusy?(title: string): void;
  hideBusy?(): void;
  /** Deletes every game file that the host keeps. */
  deleteFiles?(): Promise<void>;
  readonly userFolder?: string;
  writeFile?(path: string, text: string): Promise<void>;
  openMiniProgram?(target: { readonly appId: string; readonly path: string }): Promise<void>;
  openScene?(name: string): Promise<void>;
  openSetting?(): void;
  launchOptions?(): { readonly scene: number; readonly query: Readonly<Record<string, string>> };
  /** The player's name and gender there. */
  readonly user?: { readonly nickName: string; readonly gender: string };
  /** Huawei: the player who has logged in there before, and the host's own login. */
  cachedPlayerId?(): Promise<string | null>;
  gameLogin?(): Promise<void>;
}

/** Filled in place, so that whoever holds it sees what the glue adds. */
export const miniGameHost: MiniGameHost = {};
