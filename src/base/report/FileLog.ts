import { miniGameHost } from "../platform/MiniGameHost";

/** Mirrors the launch log into a file where the host has nothing better. The file holds this run from its start. */
export class FileLog {
  private static path: string | null = null;
  private static readonly _allLog: string[] = [];

  static init(versionType: string): void {
    if (FileLog.path !== null) return;
    FileLog.path = `${miniGameHost.userFolder ?? ""}/log_${versionType}.txt`;
    console.log("FileLog:", FileLog.path);
  }

  static write(line: string): void {
    if (FileLog.path === null) return;
    FileLog._allLog.push(line);
    miniGameHost
      .writeFile?.(FileLog.path, FileLog._allLog.join("\n"))
      .catch((error) => console.warn("the log file can't be written:", error));
  }
}
