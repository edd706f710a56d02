import type { Message } from "../background/wire";
import type { HostDevice } from "./HostDevice";

/** A host's own background worker. What it answers comes without an envelope. */
export interface HostWorker {
  postMessage(message: Message): void;
  onMessage(told: (message: Message) => void): void;
  terminate(): void;
}

/** Answers 1 in `code` for an error; a cache type above 0 says that the host keeps the file itself. */
export type HostDownload = (
  path: string,
  address: string,
  done: (path: string, code: number, data: ArrayBuffer | null, cacheType?: number) => void,
) => void;

/** Where a finger is on the page. */
export interface PagePoint {
  readonly x: number;
  readonly y: number;
}

/** A button of the host itself, drawn over the game. */
export interface HostButton {
  show(): void;
  hide(): void;
  destroy?(): void;
}

/** What the player has done in the host's community: entries in the order of the types that were asked for. */
export interface CommunityData {
  readonly rawData: { readonly dataList?: readonly { readonly value: number }[] };
}

/** The calls of a mini-game host. Its entry glue fills in what the host can do; a browser has none of it. */
export interface MiniGameHost {
  readonly device?: HostDevice;
  /** Loads a part of the game that the host delivers apart. */
  loadSubpackage?(name: string): Promise<void>;
  /** Starts a script of the game's package in the background. */
  createWorker?(script: string): HostWorker;
  /** Until the first scene is there this is faster than a plain request. */
  downloadFile?: HostDownload;
  restart?(): void;
  exit?(): void;
  copy?(text: string): Promise<void>;
  /** Asks the player once whether the game may use his data; hosts that don't ask leave it out. */
  askPrivacy?(): Promise<void>;
  setEnableDebug?(): void;
  /** Errors that nobody caught. */
  onError?(told: (error: { readonly message: string; readonly stack?: string }) => void): void;
  /** The device is running out of memory. */
  onMemoryWarning?(told: () => void): void;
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
  /** Tells of every finger that lifts. Some calls are only allowed while the host does that. */
  onTouchEnd?(told: (point: PagePoint) => void): void;
  offTouchEnd?(told: (point: PagePoint) => void): void;
  /** Opens the host's own community of the game. Measured in pixels of the page. */
  createGameClubButton?(
    /** "" for a button that can't be seen. */
    picture: string,
    x: number,
    y: number,
    width: number,
    height: number,
    /** The post that it opens. */
    openLink?: string,
  ): HostButton;
  /** A page of the host's own, as the one where the player rates the game. */
  openBusinessView?(name: string): Promise<void>;
  /** Puts the game on the device's desktop; the promise fails when the player doesn't want that. */
  addToDesktop?(): Promise<void>;
  getPushState?(templateId: string): Promise<number>;
  launchOptions?(): { readonly scene: number; readonly query: Readonly<Record<string, string>> };
  /** The player's name and gender there. */
  readonly user?: { readonly nickName: string; readonly gender: string };
  /** Huawei: the player who has logged in there before, and the host's own login. */
  cachedPlayerId?(): Promise<string | null>;
  gameLogin?(): Promise<void>;
}

/** Filled in place, so that whoever holds it sees what the glue adds. */
export const miniGameHost: MiniGameHost = {};
