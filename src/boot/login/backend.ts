import { deviceStorage } from "../../base/deviceStorage";
import { RETRY_WAITS_MS } from "../../utils/waitAfter";

/** A game server as the backend lists it. */
export interface ServerRecord {
  readonly dc_server_id: number;
  readonly server_id: number;
  readonly channel_num: number;
  readonly name: string;
  readonly zone: number;
  /** Seconds. */
  readonly open_time: number;
  /** 0 while under maintenance. */
  readonly status: number;
  readonly is_recommand: number;
  readonly is_new?: number;
  readonly login_host: string;
  readonly login_port: number;
  readonly sign: string;
  readonly user_info?: RoleInfo;
}

export interface RoleInfo {
  readonly name: string;
  readonly grade: number;
  readonly level: number;
  readonly time: number;
}

export interface ServerClock {
  /** Seconds. */
  readonly NowTime: number;
  readonly EndTime: number;
}

export interface RecommendedServer extends ServerClock {
  readonly list: {
    readonly server?: ServerRecord;
    readonly new_register: number;
    readonly is_submission: number;
    readonly user?: { readonly openId: string };
    readonly package?: string | number;
    readonly channel?: string;
  };
}

export interface HistoryEntry {
  readonly server: ServerRecord;
  readonly user_info?: RoleInfo;
}

export interface ServerList extends ServerClock {
  readonly list: {
    readonly infos: Readonly<
      Record<
        string,
        { readonly zone_id: number; readonly zone_name: string; readonly servers: readonly ServerRecord[] }
      >
    >;
    readonly history_servers?: Readonly<Record<string, HistoryEntry>>;
  };
}

export interface Notices {
  readonly list?: readonly { readonly text: string }[];
}

interface Answer<T> {
  readonly code: number;
  readonly data: T;
}

const pause = (ms: number): Promise<void> => new Promise((over) => setTimeout(over, ms));

/** The backend has answered, but not with what was asked for. */
export class BackendError extends Error {
  constructor(
    path: string,
    readonly code: number,
  ) {
    super(`${path}: code ${code}`);
  }
}

/** Asks the web backend. Tries again, more and more slowly; what never comes is an error. */
export async function ask<T>(root: string, path: string, query: Readonly<Record<string, string | number>>): Promise<T> {
  const url = `${root}${path}?${Object.entries(query)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join("&")}`;
  for (let attempt = 0; ; attempt++) {
    try {
      const answer = await fetch(url, { headers: { "content-type": "text/plain" } });
      if (!answer.ok) throw new Error(`${answer.status}`);
      const { code, data } = (await answer.json()) as Answer<T>;
      if (code !== 0) throw new BackendError(path, code);
      if (data) return data;
      throw new Error("an empty answer");
    } catch (error) {
      if (error instanceof BackendError) throw error;
      const wait = RETRY_WAITS_MS[attempt];
      if (wait === undefined) throw new Error(`请求失败 ${path}`, { cause: error });
      await pause(wait);
    }
  }
}

/** Keeps an answer for the time when the backend can't be reached. */
export function remember<T extends ServerClock>(key: string, data: T): void {
  deviceStorage.set(key, JSON.stringify(data));
}

/** The answer kept last, with the device's clock; null when there is none that can be used. */
export function recall<T extends ServerClock>(key: string): T | null {
  try {
    const data = JSON.parse(deviceStorage.get(key) ?? "null") as T | null;
    if (!data?.NowTime) return null;
    const NowTime = Math.floor(Date.now() / 1000);
    // Nobody knows whether a maintenance that should be over is.
    return { ...data, NowTime, EndTime: Math.max(NowTime, data.EndTime) };
  } catch {
    return null;
  }
}
