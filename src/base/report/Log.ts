import { Platform } from "../../engine/platform/Platform";
import { deviceStorage } from "../deviceStorage";
import { miniGameHost } from "../platform/MiniGameHost";
import { FileLog } from "./FileLog";

const CHUNK_SIZE = 1_048_576;
const LaunchTAG = "launch:";

/** The launch log: what this run did, kept in at most three pieces for whoever asks after the next start. */
export class Log {
  private static readonly _key = "log_";
  private static readonly _numkey = "logindex";
  private static readonly _maxIndex = 2;
  private static logAry: string[][] = [[]];
  private static _curIndex = 0;
  private static _curSize = 0;
  private static _inited = false;
  private static _lastLogString: string | null = null;

  /** Reads the previous run's log, before anything of this run takes its place. */
  static init(): void {
    if (Log._inited) return;
    Log._inited = true;
    const last = Number.parseInt(deviceStorage.get(Log._numkey) ?? "", 10);
    if (Number.isNaN(last)) return;
    const pieces = Array.from({ length: last + 1 }, (_, i) => deviceStorage.get(Log._key + i) ?? "");
    Log._lastLogString = pieces.join("");
  }

  static cacheLog(line: string): void {
    if (Log._curSize > CHUNK_SIZE) {
      Log._curIndex++;
      Log._curSize = 0;
      Log.logAry.push([]);
    }
    console.log(line);
    FileLog.write(line);
    const chunk = Log.logAry[Log._curIndex] ?? [];
    chunk.push(line);
    if (Log._curIndex > Log._maxIndex) return;
    Log._curSize += line.length;
    try {
      localStorage.setItem(Log._key + Log._curIndex, chunk.join("\n"));
      localStorage.setItem(Log._numkey, `${Log._curIndex}`);
    } catch {
      // The storage is full: the log goes on in memory.
    }
  }

  static cacheLaunchLog(text: string | null, obj?: unknown): void {
    Log.cacheLog(`${LaunchTAG}${text}${obj ? JSON.stringify(obj) : ""}`);
  }

  static getAllCurrentLog(): string {
    return Log.logAry.map((chunk) => chunk.join("\n")).join("");
  }

  static getLastLog(): string | null {
    return Log._lastLogString;
  }

  static clipboardLog(): void {
    copy(Log.getAllCurrentLog());
  }

  static clipboardLastLog(): void {
    copy(Log.getLastLog() ?? "");
  }
}

function copy(log: string): void {
  console.log(log);
  if (Platform.isWeChat) miniGameHost.copy?.(log);
}
